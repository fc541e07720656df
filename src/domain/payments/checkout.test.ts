import { openAuthSessionAsync } from 'expo-web-browser';

import { fakeServer } from '@/testing/fake-server';

import {
  askServer,
  completeCheckout,
  isConfirmed,
  type CheckoutResponse,
  type Sale,
} from './checkout';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));
jest.mock('expo-linking', () => ({ createURL: (path: string) => `velmora://${path}` }));

const PAGE = { checkoutUrl: 'https://pay.test/1' };
const simulate = jest.fn();
const confirmPendingPayment = jest.fn();
const SALE: Sale = { records: 'orders', isPaid: isConfirmed('order'), simulate };

async function checkout(response: CheckoutResponse) {
  const started = Date.now();
  const outcome = completeCheckout({ id: 'o1', ...response }, SALE);
  await jest.runAllTimersAsync();
  return { paid: await outcome, waitedMs: Date.now() - started };
}

beforeEach(() => {
  jest.useFakeTimers();
  fakeServer({ confirmPendingPayment });
  [confirmPendingPayment, simulate, jest.mocked(openAuthSessionAsync)].forEach((fake) =>
    fake.mockReset(),
  );
  confirmPendingPayment.mockResolvedValue({ paid: false });
});

test.each([
  ['free', { free: true, mock: true, ...PAGE }, true, 0],
  ['already paid', { paid: true, mock: true, ...PAGE }, true, 0],
  ['in test mode', { mock: true, ...PAGE }, true, 1],
  ['without a page', {}, false, 0],
])(
  'a checkout that is %s opens no tab and asks nothing',
  async (_, response, paid, simulations) => {
    expect(await checkout(response)).toEqual({ paid, waitedMs: 0 });
    expect(simulate).toHaveBeenCalledTimes(simulations);
    expect(openAuthSessionAsync).not.toHaveBeenCalled();
    expect(confirmPendingPayment).not.toHaveBeenCalled();
  },
);

test('a failed simulation is not reported as paid', async () => {
  simulate.mockRejectedValue(new Error('refused'));
  await expect(completeCheckout({ id: 'o1', mock: true }, SALE)).rejects.toThrow('refused');
});

test('after the page it asks until the server says paid, through failures', async () => {
  confirmPendingPayment
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce({ paid: false })
    .mockResolvedValueOnce({ paid: true });

  expect(await checkout(PAGE)).toEqual({ paid: true, waitedMs: 6000 });
  expect(openAuthSessionAsync).toHaveBeenCalledWith(PAGE.checkoutUrl, expect.any(String));
  expect(confirmPendingPayment).toHaveBeenLastCalledWith({ kind: 'order', id: 'o1' });
});

test('an abandoned page ends unpaid after ten tries, with no wait after the last', async () => {
  expect(await checkout(PAGE)).toEqual({ paid: false, waitedMs: 27_000 });
  expect(confirmPendingPayment).toHaveBeenCalledTimes(10);
});

test.each([
  ['paid', async () => true],
  ['unpaid', async () => false],
  ['over', () => Promise.reject({ code: 'functions/not-found' })],
  [undefined, () => Promise.reject({ code: 'functions/unavailable' })],
])('a purchase is %s by what the server says', async (standing, isPaid) => {
  expect(await askServer('o1', { isPaid })).toBe(standing);
});

test('without a connection, no purchase goes on', async () => {
  const isPaid = () => Promise.reject(new Error('offline'));
  await expect(askServer('o1', { isPaid })).rejects.toThrow('offline');
});
