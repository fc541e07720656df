export { CtrHomeScreen as default } from '@/features/center/home/ctr-home-screen';
