import { TRANSLATORS } from '@/core/language/translate';
import { subscriptionRecord } from '@/domain/membership/records';

import { currentSubscription, daysLeftLabel } from './standing';

test.each([
  ['expired', 'expired'],
  ['gone', 'grace'],
  [undefined, 'grace'],
])('with the profile pointing at %s, the current record is the %s one', (currentId, expected) => {
  const records = ['pending_payment', 'grace', 'active', 'expired'].map((status) =>
    subscriptionRecord.read(status, { status }),
  );
  expect(currentSubscription(records, currentId)?.subId).toBe(expected);
});

test.each([
  [36, '2 days'],
  [1, '1 day'],
  [-12, '0 days'],
  [-30, '1 day overdue'],
  [-72, '3 days overdue'],
])('a plan that ends in %d hours reads "%s"', (hours, label) => {
  expect(daysLeftLabel(TRANSLATORS.en, new Date(hours * 3_600_000), 0)).toBe(label);
});
