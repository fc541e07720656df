export { CtrMapScreen as default } from '@/features/buying-point/discovery/ctr-map-screen';
