export { CtrMapScreen as default } from '@/features/center/discovery/ctr-map-screen';
