import type { Standing } from './checkout';
import { endingOf, nextStep } from './purchase';

const last = (standing: Standing) => ({ id: 'o1', order: 'bags', standing });

test.each([
  ['nothing was ordered before', undefined, 'bags', 'charge'],
  ['the last order was cancelled', last('over'), 'bags', 'charge'],
  ['the last order is paid by now', last('paid'), 'bags', 'done'],
  ['the last order may be paid', last('unclear'), 'bags', 'warn'],
  ['the same is ordered again', last('unpaid'), 'bags', 'resume'],
  ['something else is ordered', last('unpaid'), 'cups', 'warn'],
])('when %s', (_, purchase, order, step) => {
  expect(nextStep(purchase, order, false)).toBe(step);
});

test.each([
  ['the buyer insists on another order', 'unpaid', 'cups', 'charge'],
  ['the buyer insists on the same order', 'unpaid', 'bags', 'resume'],
  ['nobody can tell whether the last one is paid', 'unclear', 'cups', 'warn'],
] as const)('after a warning, when %s', (_, standing, order, step) => {
  expect(nextStep(last(standing), order, true)).toBe(step);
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
