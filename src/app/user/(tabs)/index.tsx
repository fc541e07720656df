export { UserHomeScreen as default } from '@/features/wallet/home/user-home-screen';
