import { DAY_MS, MINUTE_MS, pad2, type Moment } from '@/core/format/calendar';

import type { CampaignSchedule } from './records';
import { ubInstant, ubParts, weekdayOf, type UbParts } from './ub-time';

const SEARCH_DAYS = 400;
const DAY_PATTERN = /^\d{4}-\d{2}-\d{2}$/;

const isUpTo = (max: number, value: number) =>
  Number.isInteger(value) && value >= 0 && value <= max;

/** A minute that is absent or unusable reads as 0. */
export function scheduleMinute({ minute = 0 }: CampaignSchedule): number {
  return isUpTo(59, minute) ? minute : 0;
}

/** Whether the schedule fires at this minute. Both ends of its window count. */
export function isDue(schedule: CampaignSchedule, { date, hour, minute, weekday }: UbParts) {
  const { repeat, weekdays = [], startDate, endDate } = schedule;
  if (schedule.hour !== hour || scheduleMinute(schedule) !== minute) return false;
  if ((startDate && date < startDate) || (endDate && date > endDate)) return false;

  if (repeat === 'weekly') return weekdays.includes(weekday);
  if (repeat === 'once') return !startDate || startDate === date;
  return repeat === 'daily';
}

/** The first send strictly after `now`; null when the next 400 days hold none. */
export function nextSendAt(schedule: CampaignSchedule, now: Moment = Date.now()): Date | null {
  const today = Date.parse(ubParts(now).date);
  const time = { hour: schedule.hour, minute: scheduleMinute(schedule) };

  for (let ahead = 0; ahead < SEARCH_DAYS; ahead += 1) {
    const date = new Date(today + ahead * DAY_MS).toISOString().slice(0, 10);
    const candidate = { ...time, date, weekday: weekdayOf(date) };
    if (!isDue(schedule, candidate)) continue;
    const instant = ubInstant(candidate);
    if (instant.getTime() > Number(now)) return instant;
  }
  return null;
}

/** The message of the first rule that the schedule breaks, or null. */
export function validateSchedule(schedule: CampaignSchedule, now: Moment = Date.now()) {
  const { hour, minute = 0, repeat, weekdays, startDate, endDate } = schedule;

  if (!isUpTo(23, hour)) return 'Цаг 0–23 хооронд байна.';
  if (!isUpTo(59, minute)) return 'Минут 0–59 хооронд байна.';
  if ([startDate, endDate].some((date) => date && !DAY_PATTERN.test(date))) {
    return 'Огноог YYYY-MM-DD хэлбэрээр бичнэ.';
  }
  if (repeat === 'weekly' && !weekdays?.length) return '7 хоногийн ядаж нэг гарагийг сонгоно уу.';
  if (repeat === 'once' && !startDate) return 'Нэг удаа илгээх өдрөө сонгоно уу.';
  if (startDate && endDate && endDate < startDate) {
    return 'Дуусах огноо эхлэхээс өмнө байж болохгүй.';
  }
  return nextSendAt(schedule, now)
    ? null
    : 'Энэ хуваарь ирээдүйд тохирохгүй байна — огноо, цагаа шалгана уу.';
}

/** For the sender, which may wake late: the newest due minute within the lookback. */
export function dueSlot(schedule: CampaignSchedule, now: Moment, lookbackMinutes = 0) {
  for (let back = 0; back <= Math.max(lookbackMinutes, 0); back += 1) {
    const parts = ubParts(Number(now) - back * MINUTE_MS);
    if (isDue(schedule, parts)) return parts;
  }
  return null;
}

/** The key of an occurrence from before schedules had minutes. */
export const legacySlotId = (campaignId: string, { date, hour }: UbParts) =>
  `${campaignId}_${date}-${pad2(hour)}`;

/** The key by which the sender delivers each occurrence once. */
export const slotId = (campaignId: string, parts: UbParts) =>
  legacySlotId(campaignId, parts) + pad2(parts.minute);
