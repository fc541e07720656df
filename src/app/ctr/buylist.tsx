export { CtrBuyListScreen as default } from '@/features/buying-point/buy-list/ctr-buy-list-screen';
