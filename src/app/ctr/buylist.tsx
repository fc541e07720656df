export { CtrBuyListScreen as default } from '@/features/center/buy-list/ctr-buy-list-screen';
