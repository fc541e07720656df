import { Avatar } from '@/design-system';
import type { PickupOrder } from '@/domain/orders/records';
import { producerInitials, producerTone } from '@/domain/orders/requester';

/** The initials of whoever placed the order, tinted by the kind of account. */
export function RequesterAvatar({ order, size }: { order: PickupOrder; size: number }) {
  return <Avatar initials={producerInitials(order)} tone={producerTone(order)} size={size} />;
}
