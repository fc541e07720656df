import { href } from '@/core/outside-text';

/** An organisation's page of one of its orders. */
export const orgOrderHref = (orderId: string): string => href('/org/orders/[orderId]', { orderId });
