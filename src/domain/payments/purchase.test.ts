import type { Standing } from './checkout';
import { endingOf, nextStep } from './purchase';

const last = (standing: Standing, recalled = false) => ({
  id: 'o1',
  order: 'bags',
  standing,
  recalled,
});

test.each([
  ['nothing was ordered before', undefined, 'bags', 'charge'],
  ['the last order was cancelled', last('over'), 'bags', 'charge'],
  ['the last order is paid by now', last('paid'), 'bags', 'done'],
  ['the last order may be paid', last('unclear'), 'bags', 'warn'],
  ['the same is ordered again', last('unpaid'), 'bags', 'resume'],
  ['something else is ordered', last('unpaid'), 'cups', 'warn'],
  ['the page of the same order went with a restart', last('unpaid', true), 'bags', 'warn'],
])('when %s', (_, purchase, order, step) => {
  expect(nextStep(purchase, order, false)).toBe(step);
});

test.each([
  ['the buyer insists on another order', last('unpaid'), 'cups', 'charge'],
  ['the buyer insists on the same order', last('unpaid'), 'bags', 'resume'],
  ['nobody can tell whether the last one is paid', last('unclear'), 'cups', 'warn'],
  ['nobody could tell even after a restart', last('unclear', true), 'bags', 'charge'],
])('after a warning, when %s', (_, purchase, order, step) => {
  expect(nextStep(purchase, order, true)).toBe(step);
});

test.each([
  [undefined, undefined],
  ['pending_payment', undefined],
  ['fulfilled', 'paid'],
  ['cancelled', 'over'],
  ['expired', 'over'],
])('a record that says %j ends its purchase as %s', (status, ending) => {
  expect(endingOf(status, ['paid', 'fulfilled'])).toBe(ending);
});
