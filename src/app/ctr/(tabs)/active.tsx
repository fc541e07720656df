export { CtrEnRouteScreen as default } from '@/features/buying-point/active/en-route-screen';
