export { OrgOrdersIndex as default } from '@/features/organisation/list/org-orders-index';
