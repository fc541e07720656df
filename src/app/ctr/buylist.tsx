export { CtrBuyListScreen as default } from '@/features/buying-point/buy-list/buy-list-screen';
