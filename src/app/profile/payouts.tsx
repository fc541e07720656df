export { PayoutHistoryPage as default } from '@/features/wallet/payouts/payout-history-page';
