import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationContext } from 'expo-router/react-navigation';
import { openAuthSessionAsync } from 'expo-web-browser';

import { auth } from '@/core/backend/firebase';
import { answerDocument, signIn } from '@/testing/fake-live';
import { fakeServer } from '@/testing/fake-server';

import { RegularPlanPicker } from './regular-plan-picker';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn(async () => {}) }));
jest.mock('expo-linking', () => ({ createURL: (path: string) => `velmora://${path}` }));

const page = { isFocused: () => true, addListener: () => () => {} };
const PAGE = { checkoutUrl: 'https://pay.test/1' };
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(0);
}

async function pay(checkout: object, provider: { status: string }, onDone?: () => void) {
  // An unpaid plan stays with its buyer, so each test has its own.
  const uid = expect.getState().currentTestName ?? '';
  Object.assign(auth, { currentUser: { uid } });
  const { calls } = fakeServer({
    initiateSubscriptionPayment: () => ({ subId: 's1', ...checkout }),
    devSimulateBylPayment: () => null,
    getCheckoutStatus: () => provider,
  });
  render(
    <NavigationContext value={page as never}>
      <RegularPlanPicker onDone={onDone} />
    </NavigationContext>,
  );
  await signIn(uid);
  answerDocument('public/landingStats', {});
  fireEvent.press(screen.getByRole('radio', { name: /12 сар/ }));
  await press('byl-ээр төлөх · ₮ 8,000');
  return calls;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(openAuthSessionAsync).mockClear();
});

test.each([
  ['on the page', PAGE, 1, ['getCheckoutStatus']],
  ['activated at once', { activated: true }, 0, ['getCheckoutStatus']],
  ['in test mode', { mock: true }, 0, ['devSimulateBylPayment', 'getCheckoutStatus']],
])('a plan %s ends in the success dialog', async (_, checkout, tabs, followUps) => {
  const onDone = jest.fn();
  const [start, ...rest] = await pay(checkout, { status: 'complete' }, onDone);

  expect(start?.[1]).toMatchObject({ plan: '12m', returnTo: '/profile/subscription' });
  expect(rest).toEqual(followUps.map((name) => [name, { subId: 's1' }]));
  expect(openAuthSessionAsync).toHaveBeenCalledTimes(tabs);
  await press('Үргэлжлүүлэх');
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('an abandoned page ends in a note after 20 checks, and a later payment is found', async () => {
  const provider = { status: 'open' };
  const calls = await pay(PAGE, provider);
  await wait(56_000);
  expect(screen.getByRole('button', { name: 'Шалгаж байна…' })).toBeDisabled();
  await wait(1000);
  expect(screen.getByText(/хараахан баталгаажаагүй/)).toBeOnTheScreen();
  expect(calls).toHaveLength(1 + 20);

  provider.status = 'complete';
  await press('Төлбөрөө шалгах');
  expect(screen.getByText('Багц идэвхжлээ')).toBeOnTheScreen();
});

test('a screen that was left asks nothing more', async () => {
  const calls = await pay(PAGE, { status: 'open' });
  page.isFocused = () => false;
  await wait(60_000);
  expect(calls).toHaveLength(1 + 1);
});
