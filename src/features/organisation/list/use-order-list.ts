import { useMemo, useState } from 'react';

import type { PickupOrder } from '@/domain/orders/records';

import { orderFilters, splitOrders, type OrderChip, type OrderSegment } from './order-filters';

/** Which of the orders the list shows. Each segment remembers its own chip. */
export function useOrderList(orders: readonly PickupOrder[]) {
  const [filters] = useState(orderFilters);
  const [segment, setSegment] = useState<OrderSegment>('active');
  const [chosen, setChosen] = useState({ active: filters.active[0], past: filters.past[0] });

  const filter = chosen[segment];
  const split = useMemo(() => splitOrders(orders), [orders]);
  const shown = useMemo(() => split[segment].filter(filter.keeps), [split, segment, filter]);
  const choose = (next: OrderChip) => setChosen({ ...chosen, [segment]: next });

  return {
    segment,
    setSegment,
    counts: { active: split.active.length, past: split.past.length },
    filters: filters[segment],
    filter,
    choose,
    shown,
    hiddenCount: split[segment].length - shown.length,
    showAll: () => choose(filters[segment][0]),
  };
}

export type OrderList = ReturnType<typeof useOrderList>;
