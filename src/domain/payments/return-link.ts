import { appLink } from '@/core/device/app-link';

/** Where the provider's page sends the payer back to; every call that starts a payment carries it. */
export const paymentReturnLink = () => appLink('/payment/return');
