export { KycForm as default } from '@/features/membership/kyc/kyc-form';
