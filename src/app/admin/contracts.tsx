export { ContractsAdmin as default } from '@/admin/content/contracts/contracts-admin';
