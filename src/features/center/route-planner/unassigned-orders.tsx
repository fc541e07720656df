import { useState } from 'react';
import { Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { HStack, InlineNote, RowGuard } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { EmptyCard } from '@/widgets/frames/empty-card';

import { CountChip } from './count-chip';
import { OrderCard } from './order-card';
import type { PlannerCalendar } from './planner-days';
import { unassignedLists } from './route-lists';
import type { RouteActions } from './use-route-actions';

interface UnassignedOrdersProps {
  orders: readonly PickupOrder[];
  calendar: PlannerCalendar;
  vehicleId: string;
  actions: RouteActions;
}

/** The orders that can be put on the shown vehicle: the day's, or the overdue ones. */
export function UnassignedOrders({ orders, calendar, vehicleId, actions }: UnassignedOrdersProps) {
  const t = useT();
  const [tab, setTab] = useState<'day' | 'overdue'>('day');
  const { selected, today, assignment } = calendar;
  const lists = unassignedLists(orders, selected.value, today.value);
  const shown = lists[tab];
  const moved = useRowsMoved(shown.map(({ orderId }) => orderId));

  return (
    <>
      <Text accessibilityRole="header" style={TYPE.sectionHeader}>
        {t('Хуваарилаагүй захиалга')}
      </Text>
      <HStack gap={SP.sm} wrap>
        <CountChip
          label={t('Энэ өдөр')}
          count={lists.day.length}
          selected={tab === 'day'}
          onPress={() => setTab('day')}
        />
        <CountChip
          label={t('Хугацаа хэтэрсэн')}
          count={lists.overdue.length}
          selected={tab === 'overdue'}
          urgent={lists.overdue.length > 0}
          onPress={() => setTab('overdue')}
        />
      </HStack>
      {tab === 'overdue' && shown.length > 0 ? (
        <InlineNote tone="warn">
          {`${t('Хугацаа хэтэрсэн — хуваарилагдах маршрутын өдөр')}: ${t(assignment.label)}`}
        </InlineNote>
      ) : null}
      {shown.length === 0 ? (
        <EmptyCard
          compact
          text={
            tab === 'overdue'
              ? t('Хугацаа хэтэрсэн захиалга алга байна.')
              : t('Энэ өдөрт хуваарилах захиалга алга байна.')
          }
        />
      ) : null}
      {shown.map((order) => (
        <RowGuard key={order.orderId} moved={moved}>
          <OrderCard
            order={order}
            variant="unassigned"
            busy={actions.busyOrderId === order.orderId}
            onMove={() => actions.assign(order.orderId, { vehicleId, date: assignment.value })}
          />
        </RowGuard>
      ))}
    </>
  );
}
