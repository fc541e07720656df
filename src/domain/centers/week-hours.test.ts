import {
  formatWeekHours,
  fullWeek,
  normalizeWeekHours,
  openStateAt,
  opensLaterAt,
} from './week-hours';

const DAY = { from: '09:00', to: '18:00' };
const NIGHT = { from: '22:00', to: '02:00' };
const ALWAYS = fullWeek(() => ({ from: '00:00', to: '00:00' }));

/** 1 January 2024 was a Monday. */
const DATES = { mon: '01', tue: '02', fri: '05', sat: '06', sun: '07' };
const at = (day: keyof typeof DATES, time: string) => new Date(`2024-01-${DATES[day]}T${time}`);

test('normalising keeps closed days and well-formed hours, and nothing else', () => {
  const stored = {
    mon: { ...DAY, note: 'x' },
    tue: null,
    wed: { from: '9:00', to: '18:00' },
    thu: { from: '09:00', to: '24:00' },
    fri: { from: '09:60', to: '18:00' },
    sat: '09:00–18:00',
    holiday: DAY,
  };
  expect(normalizeWeekHours(stored)).toStrictEqual({ mon: DAY, tue: null });
  expect(normalizeWeekHours('always')).toStrictEqual({});
});

test.each([
  [{}, ''],
  [fullWeek(() => null), 'Даваа–Ням амарна'],
  [{ mon: DAY, tue: DAY }, 'Даваа, Мягмар 09:00–18:00 · Лхагва–Ням амарна'],
  [{ mon: DAY, sun: DAY }, 'Даваа 09:00–18:00 · Мягмар–Бямба амарна · Ням 09:00–18:00'],
  [
    { ...fullWeek(() => DAY), sat: { ...DAY, to: '16:00' }, sun: null },
    'Даваа–Баасан 09:00–18:00 · Бямба 09:00–16:00 · Ням амарна',
  ],
])('summary %#', (week, summary) => {
  expect(formatWeekHours(week)).toBe(summary);
});

test.each([
  ['nothing stated', {}, at('mon', '12:00'), null, null],
  ['before opening', { mon: DAY }, at('mon', '08:59'), false, '09:00'],
  ['at opening', { mon: DAY }, at('mon', '09:00'), true, null],
  ['in the last second', { mon: DAY }, at('mon', '17:59:59'), true, null],
  ['at closing', { mon: DAY }, at('mon', '18:00'), false, null],
  ['on a day not stated', { mon: DAY }, at('tue', '12:00'), false, null],
  ["in last night's hours", { fri: NIGHT, sat: DAY }, at('sat', '01:30'), true, null],
  ["at last night's closing", { fri: NIGHT, sat: DAY }, at('sat', '02:00'), false, '09:00'],
  ['from Sunday into Monday', { sun: NIGHT }, at('mon', '01:00'), true, null],
  ['early, before a night shift', { fri: NIGHT }, at('fri', '01:00'), false, '22:00'],
  ['in a night shift', { fri: NIGHT }, at('fri', '23:00'), true, null],
  ['round the clock', ALWAYS, at('sun', '00:00'), true, null],
])('open state %s', (_, week, now, open, opensAt) => {
  expect(openStateAt(week, now).open).toBe(open);
  expect(opensLaterAt(week, now)).toBe(opensAt);
});
