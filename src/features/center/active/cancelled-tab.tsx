/*
 * Lists cancelled orders grouped by day, leaving the grouping to OrdersByDay and supplying the
 * row, the notice and the empty text.
 */
import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import type { PickupOrder } from '@/domain/orders/records';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { CompactOrderRow } from './compact-order-row';
import { OrdersByDay } from './orders-by-day';
import { ReadNotice } from './tab-body';

interface CancelledTabProps {
  read: ReadStatus;
  orders: readonly PickupOrder[];
  now: number;
}

/** The orders that were cancelled after the buying point had claimed them. */
export function CancelledTab({ read, orders, now }: CancelledTabProps) {
  const t = useT();

  // The empty text waits for an answered read; until then the slot is null, so the tab does not
  // claim that nothing was cancelled while that is still unknown. Rows get no pricing here, unlike
  // those in the calendar.
  return (
    <OrdersByDay
      orders={orders}
      now={now}
      renderOrder={(order) => <CompactOrderRow order={order} />}
      header={<ReadNotice read={read} />}
      empty={isAnswered(read) ? <ShellEmptyState text={t('Цуцлагдсан захиалга алга.')} /> : null}
    />
  );
}
