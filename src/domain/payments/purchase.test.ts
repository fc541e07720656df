import { endingOf, nextStep, type Purchase } from './purchase';

const last = (more?: Partial<Purchase>) => ({ id: 'o1', order: 'bags', ...more });

test.each([
  ['nothing was ordered before', undefined, 'bags', 'charge', 'charge'],
  ['the last order was cancelled', last({ ending: 'over' }), 'bags', 'charge', 'charge'],
  ['the last order is paid by now', last({ ending: 'paid' }), 'cups', 'done', 'done'],
  ['the same is ordered again', last(), 'bags', 'resume', 'resume'],
  ['something else is ordered', last(), 'cups', 'warn', 'charge'],
  ['its page went with a restart', last({ recalled: true }), 'bags', 'warn', 'charge'],
])('when %s', (_, purchase, order, step, warnedStep) => {
  expect(nextStep(purchase, order, false)).toBe(step);
  expect(nextStep(purchase, order, true)).toBe(warnedStep);
});

test.each([
  [undefined, undefined],
  ['pending_payment', undefined],
  ['fulfilled', 'paid'],
  ['cancelled', 'over'],
  ['expired', 'over'],
])('a record that says %j ends its purchase as %s', (status, ending) => {
  expect(endingOf(status)).toBe(ending);
});
