import { useT } from '@/core/language/use-t';
import { StatusPill } from '@/design-system';
import { orderStatusLook } from '@/domain/orders/status';

interface OrderStatusPillProps {
  status: string;
  /** Shows a status that this version does not know by its key, instead of nothing. */
  showUnknown?: boolean;
}

/** An order's status in its tone. */
export function OrderStatusPill({ status, showUnknown }: OrderStatusPillProps) {
  const t = useT();
  const look = orderStatusLook(status);
  if (!look && !showUnknown) return null;

  return (
    <StatusPill dot tone={look?.tone ?? 'neutral'}>
      {look ? t(look.label) : status}
    </StatusPill>
  );
}
