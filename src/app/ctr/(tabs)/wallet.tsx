export { CtrWalletScreen as default } from '@/features/wallet/balance/ctr-wallet-screen';
