import { useMemo, useState } from 'react';

import type { PickupOrder } from '@/domain/orders/records';

import { matchesFilter, matchesSearch, NO_FILTER } from './order-filter';

/** A shorter list is taken in at a glance, and needs no search. */
export const SEARCHABLE_FROM = 4;

export type OrderSearch = ReturnType<typeof useOrderSearch<PickupOrder>>;

/** A screen's search text and filter, and the orders that pass both. */
export function useOrderSearch<Order extends PickupOrder>(
  orders: readonly Order[],
  matName: (materialId: string) => string,
) {
  const [text, setText] = useState('');
  const [filter, setFilter] = useState(NO_FILTER);
  const shown = useMemo(
    () =>
      orders.filter((order) => matchesFilter(order, filter) && matchesSearch(order, text, matName)),
    [orders, filter, text, matName],
  );

  function reset() {
    setText('');
    setFilter(NO_FILTER);
  }

  return { shown, text, setText, filter, setFilter, reset };
}
