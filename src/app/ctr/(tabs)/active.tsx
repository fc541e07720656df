export { CtrEnRouteScreen as default } from '@/features/buying-point/active/ctr-en-route-screen';
