/*
 * Counts the claimed orders per day on a month card and lists those of the chosen day below it.
 * CalendarTab decides whether the read has brought enough to show; OrdersCalendar holds the month
 * and the selected day and groups the orders with byClaimDay. Days are compared by the string that
 * dayKey makes, so the grid, the selection and the grouping must all use that same key.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { dayKey, parseDayKey } from '@/core/format/calendar';
import { mnMonthDayWeekday } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { SP, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import type { OrderPricing } from '../order/use-order-pricing';
import { byClaimDay } from './claim-days';
import { CompactOrderRow } from './compact-order-row';
import { DayHeader } from './day-header';
import { MonthCard } from './month-card';
import { startOfMonth } from './month-grid';
import { ReadNotice, useTabBody } from './tab-body';

interface OrdersCalendarProps {
  /** Everything the buying point has claimed, whatever became of it. */
  orders: readonly PickupOrder[];
  pricing: OrderPricing;
  now: number;
}

/** The calendar, once there are orders to count or it is certain that there are none. */
export function CalendarTab({ read, ...calendar }: OrdersCalendarProps & { read: ReadStatus }) {
  const body = useTabBody();

  // Orders already at hand are shown even before the read is answered. With none and no answer,
  // only the notice appears, since a calendar full of zeros would claim that nothing was ever
  // taken.
  return (
    <FrameScroll {...body}>
      <ReadNotice read={read} />
      {isAnswered(read) || calendar.orders.length > 0 ? <OrdersCalendar {...calendar} /> : null}
    </FrameScroll>
  );
}

function OrdersCalendar({ orders, pricing, now }: OrdersCalendarProps) {
  const t = useT();
  const today = dayKey(now);
  // The function form runs on the first render only, so the visible month does not jump back when
  // a new now arrives.
  const [month, setMonth] = useState(() => startOfMonth(now));
  const [selected, setSelected] = useState<string | undefined>(today);
  // Regrouped only when the orders array changes, not on each tick of now. Orders without a claim
  // time gather under a key that names no day, so they are not counted on the calendar.
  const days = useMemo(() => byClaimDay(orders), [orders]);
  const date = parseDayKey(selected);

  // Moves relative to the month shown: from March, -1 gives February. The selection is cleared, as
  // its day may lie outside the new month, and the hint takes the place of the list.
  function turn(monthsAhead: number) {
    setMonth(startOfMonth(month, monthsAhead));
    setSelected(undefined);
  }

  // Pressing the selected day again clears it and brings the hint back. A chosen day without
  // orders falls back to an empty list, so it still gets its header with a count of 0.
  return (
    <>
      <MonthCard
        month={month}
        today={today}
        selected={selected}
        countOn={(day) => days.get(day)?.length ?? 0}
        onPressDay={(day) => setSelected(day === selected ? undefined : day)}
        onTurn={turn}
      />
      {date ? (
        <DayOrders date={date} orders={days.get(dayKey(date)) ?? []} pricing={pricing} />
      ) : (
        <Text style={styles.hint}>{t('Өдөр дээр дарж тэр өдрийн захиалгуудыг харна уу.')}</Text>
      )}
    </>
  );
}

/**
 * The total is one estimate over all orders of the day, spread as separate arguments; on an empty
 * day est is called with none.
 */
function DayOrders({ date, orders, pricing }: Omit<OrdersCalendarProps, 'now'> & { date: Date }) {
  const t = useT();

  return (
    <>
      <DayHeader
        label={mnMonthDayWeekday(date)}
        count={orders.length}
        total={pricing.est(...orders)}
      />
      {orders.length === 0 ? (
        <ShellEmptyState text={t('Тэр өдөр захиалга аваагүй байна.')} />
      ) : null}
      {orders.map((order) => (
        <CompactOrderRow key={order.orderId} order={order} pricing={pricing} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  hint: { ...TYPE.caption, paddingTop: SP.md, textAlign: 'center' },
});
