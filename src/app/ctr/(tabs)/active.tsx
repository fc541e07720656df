export { CtrEnRouteScreen as default } from '@/features/center/active/ctr-en-route-screen';
