export { AdminSettlements as default } from '@/admin/operations/batches/admin-settlements';
