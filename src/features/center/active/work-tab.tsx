import { StyleSheet, View } from 'react-native';

import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { RowGuard, SecondaryButton } from '@/design-system';
import { SP } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import type { PendingPayment } from '@/domain/settlement/pending-payments';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { activeFilterCount } from '../filter/order-filter';
import { CtrOrderFilterButton } from '../filter/ctr-order-filter-button';
import { OrderSearchField } from '../filter/order-search-field';
import { SEARCHABLE_FROM, type OrderSearch } from '../filter/use-order-search';
import type { OrderPricing } from '../order/use-order-pricing';
import { ActiveOrderCard } from './active-order-card';
import { OrdersByDay } from './orders-by-day';
import { ReadNotice } from './tab-body';

interface WorkTabProps {
  read: ReadStatus;
  /** The orders in hand, before search and filter. */
  orders: readonly PickupOrder[];
  search: OrderSearch;
  /** Undefined until it is known whose payment an order waits for. */
  pending: readonly PendingPayment[] | undefined;
  pricing: OrderPricing;
  now: number;
}

/** The orders that the buying point has yet to collect or settle. */
export function WorkTab({ read, orders, search, pending, pricing, now }: WorkTabProps) {
  const t = useT();
  const payHrefs = pending && new Map(pending.map(({ orderId, href }) => [orderId, href]));
  const moved = useRowsMoved(search.shown.map(({ orderId }) => orderId));
  // An active search or filter keeps its controls visible, however short the list gets.
  const searchable =
    orders.length >= SEARCHABLE_FROM || search.text !== '' || activeFilterCount(search.filter) > 0;
  const noWork = isAnswered(read) ? (
    <ShellEmptyState text={t('Одоогоор гар дээр ажил алга.')} />
  ) : null;

  return (
    <OrdersByDay
      orders={search.shown}
      now={now}
      est={pricing.est}
      renderOrder={(order) => (
        <RowGuard moved={moved}>
          <ActiveOrderCard
            order={order}
            pricing={pricing}
            now={now}
            payHref={payHrefs ? (payHrefs.get(order.orderId) ?? null) : undefined}
          />
        </RowGuard>
      )}
      header={
        <View style={styles.controls}>
          <ReadNotice read={read} />
          {searchable ? (
            <>
              <OrderSearchField search={search} />
              <CtrOrderFilterButton
                value={search.filter}
                onChange={search.setFilter}
                orders={orders}
                materials={pricing.materials}
              />
            </>
          ) : null}
        </View>
      }
      empty={orders.length > 0 ? <EmptyResult onReset={search.reset} /> : noWork}
    />
  );
}

function EmptyResult({ onReset }: { onReset: () => void }) {
  const t = useT();

  return (
    <View style={styles.result}>
      <ShellEmptyState text={t('Хайлт, шүүлтүүрт тохирох захиалга алга.')} />
      <SecondaryButton size="md" onPress={onReset} style={styles.reset}>
        {t('Бүгдийг харах')}
      </SecondaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { gap: SP.sm },
  result: { alignItems: 'center' },
  reset: { width: 'auto', marginTop: -SP.xxl, paddingHorizontal: SP.xl },
});
