import { useMemo, type ReactElement } from 'react';

import { useT } from '@/core/language/use-t';
import type { PickupOrder } from '@/domain/orders/records';
import { FrameList } from '@/widgets/frames/frame-list';

import type { OrderPricing } from '../order/use-order-pricing';
import { byClaimDay, claimDayLabel } from './claim-days';
import { DayHeader } from './day-header';
import { useTabBody } from './tab-body';

type Row = { day: string; orders: PickupOrder[] } | { order: PickupOrder };

interface OrdersByDayProps {
  orders: readonly PickupOrder[];
  now: number;
  /** Gives each day's heading a total. */
  est?: OrderPricing['est'];
  renderOrder: (order: PickupOrder) => ReactElement;
  header: ReactElement;
  empty: ReactElement | null;
}

/** A tab's body: orders under the headings of the days on which they were claimed. */
export function OrdersByDay({ orders, now, est, renderOrder, header, empty }: OrdersByDayProps) {
  const t = useT();
  const body = useTabBody();
  const rows = useMemo(
    () =>
      [...byClaimDay(orders)].flatMap(([day, ofDay]): Row[] => [
        { day, orders: ofDay },
        ...ofDay.map((order) => ({ order })),
      ]),
    [orders],
  );

  return (
    <FrameList
      {...body}
      data={rows}
      keyExtractor={(row) => ('order' in row ? row.order.orderId : `day/${row.day}`)}
      renderItem={({ item }) =>
        'order' in item ? (
          renderOrder(item.order)
        ) : (
          <DayHeader
            label={claimDayLabel(item.day, now, t)}
            count={item.orders.length}
            total={est?.(...item.orders)}
          />
        )
      }
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
    />
  );
}
