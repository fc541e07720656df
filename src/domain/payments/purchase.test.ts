import { endingOf, nextStep, type Purchase } from './purchase';

const PAGE = { checkoutUrl: 'https://pay.test/1' };
const last = (more: Partial<Purchase> = PAGE) => ({ id: 'o1', order: 'bags', ...more });

test.each([
  ['nothing was ordered before', undefined, 'bags', 'charge', 'charge'],
  ['the last order was cancelled', last({ ending: 'over' }), 'bags', 'charge', 'charge'],
  ['the last order is paid by now', last({ ending: 'paid' }), 'cups', 'done', 'done'],
  ['the same is ordered again', last(), 'bags', 'resume', 'resume'],
  ['something else is ordered', last(), 'cups', 'warn', 'charge'],
  ['there is no page to pay the last order on', last({}), 'bags', 'warn', 'charge'],
  [
    'nothing is left to pay for the last order',
    last({ activated: true }),
    'bags',
    'resume',
    'resume',
  ],
])('when %s', (_, purchase, order, step, warnedStep) => {
  expect(nextStep(purchase, order, false)).toBe(step);
  expect(nextStep(purchase, order, true)).toBe(warnedStep);
});

test.each([
  [undefined, undefined],
  ['pending_payment', undefined],
  ['fulfilled', 'paid'],
  ['awaiting_verification', 'paid'],
  ['cancelled_by_center', 'over'],
  ['refunded', 'over'],
  ['expired', 'over'],
])('a record that says %j ends its purchase as %s', (status, ending) => {
  expect(endingOf(status)).toBe(ending);
});
