import type { Moment } from '@/core/format/calendar';
import { dateOption, type DateOption } from '@/domain/orders/windows';

const DAYS_EACH_WAY = 7;

interface PlannerDay extends DateOption {
  past: boolean;
}

function plannerDay(offset: number, now: Moment): PlannerDay {
  const day = dateOption(offset, now);
  return { ...day, label: offset === -1 ? 'Өчигдөр' : day.label, past: offset < 0 };
}

/** The days on offer, and which of them are today, shown, and open to new stops. */
export function plannerCalendar(selectedDay: string, now: Moment) {
  const days = Array.from({ length: 2 * DAYS_EACH_WAY + 1 }, (_, index) =>
    plannerDay(index - DAYS_EACH_WAY, now),
  );
  const today = plannerDay(0, now);
  const selected = days.find(({ value }) => value === selectedDay) ?? today;
  // No order is ever put on a route of the past.
  return { days, today, selected, assignment: selected.past ? today : selected };
}

export type PlannerCalendar = ReturnType<typeof plannerCalendar>;
