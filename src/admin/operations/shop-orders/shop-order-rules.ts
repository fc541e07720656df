/*
 * Decides how each order status looks and which texts a search covers. The chips and the cards
 * draw on one table, so a status added there reaches both.
 */
import { statusChips } from '@/admin/kit/inbox/status-chips';
import { lookup } from '@/core/lookup';
import type { StatusLook } from '@/domain/orders/status';
import type { ProductOrder } from '@/domain/shop/records';

/** In the order of the chips. */
const STATUS_LOOK: Record<string, StatusLook> = {
  paid: { label: 'Төлсөн', tone: 'green' },
  fulfilled: { label: 'Биелүүлсэн', tone: 'blue' },
  pending_payment: { label: 'Төлбөр хүлээж буй', tone: 'amber' },
  cancelled: { label: 'Цуцалсан', tone: 'red' },
};

export const SHOP_ORDER_CHIPS = statusChips(STATUS_LOOK);

/** An unknown status is shown as it is stored. */
export const shopOrderLook = (status: string): StatusLook =>
  lookup(STATUS_LOOK, status) ?? { label: status || '—', tone: 'neutral' };

/**
 * An order without an address leaves an undefined entry in the list; each item adds its name.
 */
export const shopOrderSearchTexts = (order: ProductOrder) => [
  order.orderId,
  order.buyerUid,
  order.deliveryAddress?.formatted,
  ...order.items.map(({ name }) => name),
];
