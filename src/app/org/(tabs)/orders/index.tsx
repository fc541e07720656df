export { OrgOrdersIndex as default } from '@/features/organisation/list/orders-screen';
