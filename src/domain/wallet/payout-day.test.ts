import { nextPayoutLabel } from './payout-day';

test.each([
  ['2026-12-21T08:59+08:00', 'Даваа гаригт'],
  ['2026-12-21T09:00+08:00', '12 сарын 28'],
  ['2026-12-20T23:59+08:00', '12 сарын 21'],
  ['2026-12-20T16:00Z', 'Даваа гаригт'],
  ['2026-12-30T12:00+08:00', '1 сарын 4'],
  ['2027-01-29T12:00+08:00', '2 сарын 1'],
])('at %s the next payout is "%s"', (instant, label) => {
  expect(nextPayoutLabel(new Date(instant))).toBe(label);
});
