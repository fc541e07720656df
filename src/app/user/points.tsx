export { UserPointsScreen as default } from '@/features/wallet/points/user-points-screen';
