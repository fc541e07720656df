export { CtrHomeScreen as default } from '@/features/buying-point/home/ctr-home-screen';
