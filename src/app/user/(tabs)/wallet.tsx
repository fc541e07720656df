export { UserWalletScreen as default } from '@/features/wallet/balance/user-wallet-screen';
