export { KycScreen as default } from '@/features/membership/kyc/kyc-screen';
