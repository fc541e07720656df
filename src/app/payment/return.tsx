export { PaymentReturnScreen as default } from '@/features/membership/payment-return/payment-return-screen';
