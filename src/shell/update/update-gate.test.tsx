import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as Updates from 'expo-updates';

import { fakeAppState } from '@/testing/app-state';

import { UpdateGate } from './update-gate';

const mockService = { enabled: true, available: true, isNew: true, failing: false };

jest.mock('expo-updates', () => ({
  __esModule: true,
  get isEnabled() {
    return mockService.enabled;
  },
  async checkForUpdateAsync() {
    if (mockService.failing) throw new Error('offline');
    return { isAvailable: mockService.available };
  },
  fetchUpdateAsync: async () => ({ isNew: mockService.isNew }),
  reloadAsync: jest.fn(),
}));

const setAppState = fakeAppState();
const prompt = () => screen.queryByText('Шинэчлэлт бэлэн боллоо');
const settle = () => act(async () => {});

async function start(service: Partial<typeof mockService> = {}) {
  Object.assign(
    mockService,
    { enabled: true, available: true, isNew: true, failing: false },
    service,
  );
  render(<UpdateGate />);
  await settle();
}

async function returnToForeground() {
  setAppState('active');
  await settle();
}

test.each([{ enabled: false }, { available: false }, { isNew: false }, { failing: true }])(
  'shows nothing with %j',
  async (service) => {
    await start(service);
    expect(prompt()).toBeNull();
  },
);

test('finds an update on return to the foreground, and drops the subject once it is put off', async () => {
  await start({ failing: true });
  mockService.failing = false;
  await returnToForeground();
  expect(prompt()).not.toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Дараа' }));
  await returnToForeground();
  expect(prompt()).toBeNull();
});

test('reloads once on a double press, and offers the button again when that fails', async () => {
  let fail = () => {};
  jest.mocked(Updates.reloadAsync).mockReturnValue(new Promise((_, reject) => (fail = reject)));
  await start();

  const button = screen.getByRole('button', { name: 'Одоо шинэчлэх' });
  fireEvent.press(button);
  fireEvent.press(button);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Түр хүлээнэ үү…' })).toBeDisabled();

  await act(async () => fail());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Одоо шинэчлэх' })).toBeEnabled());
});
