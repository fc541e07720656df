import { answerDocument, signIn } from '@/testing/fake-live';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ToastProvider } from '@/design-system/feedback/toast';
import { TONES } from '@/design-system/theme';
import { fakeServer } from '@/testing/fake-server';

import { PushToggle } from './push-toggle';

const flip = () => act(async () => void fireEvent.press(screen.getByRole('switch')));

test('the switch moves at once, follows the account, and moves back when the choice is not saved', async () => {
  jest.useFakeTimers();
  const { calls } = fakeServer({ setPushEnabled: () => null });
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ToastProvider>
        <PushToggle accent={TONES.coral} />
      </ToastProvider>
    </SafeAreaInsetsContext>,
  );
  await signIn('u1');
  answerDocument('users/u1', {});

  await flip();
  expect(calls).toEqual([['setPushEnabled', { enabled: false }]]);
  expect(screen.getByRole('switch')).not.toBeChecked();

  answerDocument('users/u1', { pushEnabled: false });
  answerDocument('users/u1', { pushEnabled: true });
  expect(screen.getByRole('switch')).toBeChecked();

  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  await flip();
  await screen.findByText(/^Серверээс хариу ирсэнгүй/);
  expect(screen.getByRole('switch')).toBeChecked();
});
