export { UserHomeScreen as default } from '@/features/household/user-home-screen';
