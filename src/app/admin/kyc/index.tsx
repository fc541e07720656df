export { KycQueue as default } from '@/admin/operations/kyc/kyc-queue';
