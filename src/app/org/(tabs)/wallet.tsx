export { OrgWalletScreen as default } from '@/features/wallet/balance/org-wallet-screen';
