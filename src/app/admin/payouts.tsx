export { PayoutsAdmin as default } from '@/admin/operations/payouts/payouts-admin';
