import { endingOf, nextStep, type Purchase } from './purchase';

const PAGE = { checkoutUrl: 'https://pay.test/1' };
const last = (more: Partial<Purchase> = PAGE) => ({ id: 'o1', order: 'bags', ...more });

test.each([
  ['nothing was ordered before', undefined, 'bags', 'charge', 'charge', 'charge'],
  ['the same is ordered again', last(), 'bags', 'resume', 'resume', 'resume'],
  ['something else is ordered', last(), 'cups', 'replace', 'warn', 'charge'],
  ['there is no page to pay the last order on', last({}), 'bags', 'replace', 'warn', 'charge'],
  ['nothing is due for it', last({ activated: true }), 'bags', 'resume', 'resume', 'resume'],
])('when %s', (_, purchase, order, step, unsureStep, warnedStep) => {
  expect(nextStep(purchase, order, 'unpaid')).toBe(step);
  expect(nextStep(purchase, order)).toBe(unsureStep);
  expect(nextStep(purchase, order, undefined, true)).toBe(warnedStep);
});

test('an order that is paid by now needs no press, and one that was cancelled holds nothing up', () => {
  expect(nextStep(last(), 'cups', 'paid')).toBe('done');
  expect(nextStep(last(), 'bags', 'over')).toBe('charge');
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
