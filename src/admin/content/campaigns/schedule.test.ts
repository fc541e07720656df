import { BLANK_CAMPAIGN, cleanSchedule } from './campaign-draft';
import type { CampaignSchedule } from './records';
import { dueSlot, legacySlotId, nextSendAt, slotId, validateSchedule } from './schedule';
import { scheduleLabel } from './schedule-label';
import { formatUb, ubParts } from './ub-time';

type Change = Partial<CampaignSchedule>;

const at = (change: Change): CampaignSchedule => ({ hour: 10, repeat: 'daily', ...change });
const ub = (time: string) => new Date(`${time}+08:00`);

/** A Sunday. */
const NOW = ub('2026-09-20T10:00:00');

test('the day turns in Ulaanbaatar at 16:00 UTC', () => {
  expect(ubParts(new Date('2026-09-19T16:30:00Z'))).toEqual({
    date: '2026-09-20',
    hour: 0,
    minute: 30,
    weekday: 0,
  });
});

test.each<[Change, string | null]>([
  [{}, '2026-09-21 10:00'],
  [{ minute: 1 }, '2026-09-20 10:01'],
  [{ minute: 75, hour: 11 }, '2026-09-20 11:00'],
  [{ repeat: 'weekly', weekdays: [0, 3] }, '2026-09-23 10:00'],
  [{ startDate: '2026-10-01', endDate: '2026-10-01' }, '2026-10-01 10:00'],
  [{ repeat: 'once', startDate: '2027-10-24' }, '2027-10-24 10:00'],
  [{ repeat: 'once', startDate: '2027-10-25' }, null],
  [{ endDate: '2026-09-20' }, null],
  [{ repeat: 'weekly' }, null],
  [{ repeat: 'monthly' }, null],
])('%j next sends at %s', (change, expected) => {
  const next = nextSendAt(at(change), NOW);
  expect(next && formatUb(next)).toBe(expected);
});

test('a send follows the zone, which kept summer time in 2016', () => {
  expect(nextSendAt(at({ hour: 23, minute: 30 }), new Date('2016-07-01T00:00:00Z'))).toEqual(
    new Date('2016-07-01T14:30:00Z'),
  );
});

test.each<[Change, RegExp]>([
  [{ hour: 24, startDate: 'soon' }, /^Цаг/],
  [{ minute: 0.5 }, /^Минут/],
  [{ endDate: '2026-9-30' }, /YYYY-MM-DD/],
  [{ repeat: 'weekly', weekdays: [] }, /гарагийг/],
  [{ repeat: 'once' }, /^Нэг удаа/],
  [{ startDate: '2026-10-02', endDate: '2026-10-01' }, /^Дуусах/],
  [{ repeat: 'once', startDate: '2027-02-30' }, /ирээдүйд/],
  [{ repeat: 'once', startDate: '2026-09-20' }, /ирээдүйд/],
])('%j is refused with %s', (change, message) => {
  expect(validateSchedule(at(change), NOW)).toMatch(message);
});

test.each<[Change, string]>([
  [
    { startDate: '2026-09-20', endDate: '2026-12-31' },
    'Өдөр бүр · 10:00 (2026-09-20 – 2026-12-31)',
  ],
  [{ repeat: 'weekly', weekdays: [3, 1], hour: 9, minute: 30 }, 'Да, Лх · 09:30'],
  [{ repeat: 'once', startDate: '2026-09-20' }, 'Нэг удаа · 2026-09-20 · 10:00'],
  [{ repeat: 'weekly', weekdays: [7, 0], startDate: '2026-09-20' }, 'Ня, ? · 10:00 (2026-09-20-с)'],
  [{ hour: 7, endDate: '2026-12-31' }, 'Өдөр бүр · 07:00 (2026-12-31 хүртэл)'],
])('%j reads "%s"', (change, label) => {
  expect(scheduleLabel(at(change))).toBe(label);
});

test('a late sender finds the slot within its lookback, under one key', () => {
  const late = ub('2026-09-20T10:33:20');
  const slot = (lookback?: number) => dueSlot(at({ minute: 30 }), late, lookback);
  expect([slot(), slot(2.9), slot(NaN)]).toEqual([null, null, null]);
  expect(dueSlot(at({}), NOW, -1)).not.toBeNull();

  const found = slot(5);
  expect(found && [slotId('c', found), legacySlotId('c', found)]).toEqual([
    'c_2026-09-20-1030',
    'c_2026-09-20-10',
  ]);
});

test.each([
  ['weekly', { weekdays: [1], endDate: '2026-12-31' }],
  ['daily', { endDate: '2026-12-31' }],
  ['once', {}],
])('a %s schedule is saved with only its own fields', (repeat, own) => {
  const draft = { ...BLANK_CAMPAIGN, repeat, weekdays: [1], endDate: '2026-12-31' };
  expect(cleanSchedule(draft)).toStrictEqual({ hour: 10, minute: 0, repeat, ...own });
});
