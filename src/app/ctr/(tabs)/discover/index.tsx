export { CtrMapScreen as default } from '@/features/buying-point/discovery/map-screen';
