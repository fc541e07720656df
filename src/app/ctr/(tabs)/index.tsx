export { CtrHomeScreen as default } from '@/features/buying-point/home/home-screen';
