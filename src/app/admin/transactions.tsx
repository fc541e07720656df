export { AdminTransactions as default } from '@/admin/operations/ledger/admin-transactions';
