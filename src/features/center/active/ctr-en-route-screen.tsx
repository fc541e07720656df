import { useMemo, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { combineReads, isAnswered } from '@/core/backend/live';
import { paymentWord } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useNow } from '@/core/use-now';
import { SegmentedTabs } from '@/design-system';
import { CTR_ACCENT, MAX_W, SP } from '@/design-system/theme';
import { useMyClaimedOrders } from '@/domain/orders/queries';
import { isOrderCancelled, isOrderInHand } from '@/domain/orders/status';
import { useCenterPendingPayments } from '@/domain/settlement/queries';
import { CtrShell } from '@/widgets/frames/shell';

import { useOrderSearch } from '../filter/use-order-search';
import { useOrderPricing } from '../order/use-order-pricing';
import { CancelledTab } from './cancelled-tab';
import { NoOrdersYet } from './no-orders-yet';
import { CalendarTab } from './calendar-tab';
import { PaymentTab } from './payment-tab';
import { WorkTab } from './work-tab';

type TabId = 'work' | 'payment' | 'calendar' | 'cancelled';

/** Rows that are still undefined cannot be counted yet. */
const counted = (label: string, rows: readonly unknown[] | undefined) =>
  rows?.length === 0 ? label : `${label} ${rows?.length ?? '…'}`;

/** A buying point's daily work: orders in hand, payments due, a calendar, and what was cancelled. */
export function CtrEnRouteScreen() {
  const t = useT();
  const { back } = useNav();
  const now = useNow();
  const pricing = useOrderPricing();
  const { orders, ...read } = useMyClaimedOrders();
  const { pending, ...paymentsRead } = useCenterPendingPayments();
  // The payments come from two reads, and half of them would pass for all.
  const knownPending = isAnswered(paymentsRead) ? pending : undefined;
  const active = useMemo(() => orders.filter(isOrderInHand), [orders]);
  const cancelled = useMemo(() => orders.filter(isOrderCancelled), [orders]);
  const search = useOrderSearch(active, pricing.matName);
  const [tab, setTab] = useState<TabId>('work');

  const title = t('Идэвхтэй захиалга');
  if (isAnswered(combineReads(read, paymentsRead)) && orders.length === 0 && pending.length === 0) {
    return (
      <CtrShell showBack title={title}>
        <NoOrdersYet />
      </CtrShell>
    );
  }

  const bodies: Record<TabId, ReactElement> = {
    work: (
      <WorkTab
        read={read}
        orders={active}
        search={search}
        pending={knownPending}
        pricing={pricing}
        now={now}
      />
    ),
    payment: <PaymentTab read={paymentsRead} pending={pending} />,
    calendar: <CalendarTab read={read} orders={orders} pricing={pricing} now={now} />,
    cancelled: <CancelledTab read={read} orders={cancelled} now={now} />,
  };

  return (
    <CtrShell
      showBack
      fillBody
      title={active.length > 0 ? `${title} (${active.length})` : title}
      onBack={() => back('/ctr')}
    >
      <View style={styles.bar}>
        <SegmentedTabs
          value={tab}
          onChange={setTab}
          accent={CTR_ACCENT.fg}
          fitted
          height={44}
          fontSize={12}
          segments={[
            { id: 'work', label: counted(t('Ажил дээр'), active) },
            { id: 'payment', label: counted(paymentWord(t), knownPending) },
            { id: 'calendar', label: t('Хуанли') },
            { id: 'cancelled', label: counted(t('Цуцалсан'), cancelled) },
          ]}
        />
      </View>
      {bodies[tab]}
    </CtrShell>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_W.content,
    paddingVertical: SP.md,
    paddingHorizontal: SP.lg,
  },
});
