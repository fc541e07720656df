import { useMemo, useState } from 'react';

import { startOfDay } from '@/core/format/calendar';
import { useNow } from '@/core/use-now';
import type { PickupOrder } from '@/domain/orders/records';

import { orderFilters, splitOrders, type OrderChip, type OrderSegment } from './order-filters';

/** Which of the orders the list shows. Each segment remembers its own chip. */
export function useOrderList(orders: readonly PickupOrder[]) {
  const today = startOfDay(useNow()).getTime();
  const filters = useMemo(() => orderFilters(today), [today]);
  const [segment, setSegment] = useState<OrderSegment>('active');
  const [chosen, setChosen] = useState<Partial<Record<OrderSegment, string>>>({});

  const chips = filters[segment];
  const filter = chips.find(({ label }) => label === chosen[segment]) ?? chips[0];
  const split = useMemo(() => splitOrders(orders), [orders]);
  const shown = useMemo(() => split[segment].filter(filter.keeps), [split, segment, filter]);
  const choose = ({ label }: OrderChip) => setChosen({ ...chosen, [segment]: label });

  return {
    segment,
    setSegment,
    counts: { active: split.active.length, past: split.past.length },
    filters: chips,
    filter,
    choose,
    shown,
    hiddenCount: split[segment].length - shown.length,
    showAll: () => choose(chips[0]),
  };
}

export type OrderList = ReturnType<typeof useOrderList>;
