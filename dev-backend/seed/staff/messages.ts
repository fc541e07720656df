/*
 * Stores three push campaigns: a weekly one still running, a one-off that has finished, and one
 * that was never scheduled or sent. It also sets the daily promo limit and logs one broadcast.
 * Send times are computed from today, so they stay in the past and agree with each campaign's
 * schedule.
 */
import { ago, dayFromToday, mondayOf, spanMs } from '../../engine/clock';
import { changeSettings } from '../../engine/settings';
import { campaigns } from '../../functions/staff/campaigns';
import { auditLogs } from '../../functions/staff/staff-function';
import { ACCOUNTS } from '../accounts';

/** A campaign in each state, and the broadcast that the members' feeds hold. */
export function seedMessages(): void {
  changeSettings({ promoPushesPerDay: 2 });

  // Monday's date at 11:30, less one day, is a Sunday that fits the schedule below. Starting from
  // yesterday, a run on Wednesday the 14th finds Monday the 12th and gives Sunday the 11th.
  const lastSunday = Date.parse(`${mondayOf(ago({ days: 1 }))}T11:30+08:00`) - spanMs({ days: 1 });
  const announced = new Date(`${dayFromToday(-12)}T10:00+08:00`);

  campaigns.set('weekend', {
    title: 'Дахивраа мөнгө болгоорой',
    body: 'Амралтын өдрөөр гэрээ цэгцлээд, ойрын цэгтээ тушаагаарай.',
    audience: 'regular',
    active: true,
    schedule: { hour: 11, minute: 30, repeat: 'weekly', weekdays: [6, 0] },
    lastSentAtMs: lastSunday,
    sentCount: 8,
  });
  campaigns.set('new-rates', {
    title: 'Ханш шинэчлэгдлээ',
    body: 'Хуванцар савны үнэ өслөө. Шинэ ханшаа хараарай.',
    audience: 'all',
    active: false,
    schedule: { hour: 10, minute: 0, repeat: 'once', startDate: dayFromToday(-12) },
    completedAt: announced,
    lastSentAtMs: announced.getTime(),
    sentCount: 1,
  });
  campaigns.set('office-paper', {
    title: 'Оффисын цаасаа ачуулаарай',
    body: 'Захиалгаа өгөхөд цэг өөрөө ирж авна.',
    audience: 'org',
    active: false,
    sentCount: 0,
  });

  // The broadcast has no campaign record here, only this entry, whose `sent` counts one delivery
  // per seeded account.
  auditLogs.add({
    action: 'notification.broadcast',
    adminName: ACCOUNTS.admin.displayName,
    meta: {
      title: 'Баярын өдрүүдийн цагийн хуваарь',
      audience: 'all',
      sent: Object.keys(ACCOUNTS).length,
      category: 'announcement',
    },
    createdAt: ago({ days: 4 }),
  });
}
