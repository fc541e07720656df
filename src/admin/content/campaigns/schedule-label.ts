import { pad2 } from '@/core/format/calendar';
import { MN_WEEKDAYS_SHORT } from '@/core/format/dates';
import { dotted } from '@/core/format/join';

import type { CampaignSchedule } from './records';
import { scheduleMinute } from './schedule';

/** Sunday is 0. The same in both languages. */
export const weekdayLabel = (day: number) => MN_WEEKDAYS_SHORT[day] ?? '?';

function daysText({ repeat, weekdays = [], startDate }: CampaignSchedule): string {
  if (repeat === 'daily') return 'Өдөр бүр';
  if (repeat !== 'weekly') return dotted('Нэг удаа', startDate);
  return [...weekdays]
    .sort((a, b) => a - b)
    .map(weekdayLabel)
    .join(', ');
}

function windowText({ repeat, startDate, endDate }: CampaignSchedule): string {
  if (repeat === 'once') return '';
  if (startDate) return endDate ? ` (${startDate} – ${endDate})` : ` (${startDate}-с)`;
  return endDate ? ` (${endDate} хүртэл)` : '';
}

/** "Да, Лх · 09:30 (2026-09-20-с)", Mongolian in both languages. */
export function scheduleLabel(schedule: CampaignSchedule): string {
  const time = `${pad2(schedule.hour)}:${pad2(scheduleMinute(schedule))}`;
  return `${daysText(schedule)} · ${time}${windowText(schedule)}`;
}
