import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { deleteItemAsync } from 'expo-secure-store';
import { reauthenticateWithCredential } from 'firebase/auth';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { userProfileRecord } from '@/core/identity/account';
import { ToastProvider } from '@/design-system/feedback/toast';
import { TONES } from '@/design-system/theme';
import { getSavedAccountCard, saveLogin } from '@/domain/credentials/saved-login';
import { fakeServer } from '@/testing/fake-server';

import { AccountSection } from './account-section';

const EMAIL = 'sarnai@example.mn';
const ACCOUNT = userProfileRecord.read('u1', {
  type: 'regular',
  displayName: 'Сарнай',
  email: EMAIL,
});
const CARD = { name: 'Номин', roleLabel: '', tone: 'coral', photoUrl: null } as const;
const TRY_AGAIN = 'Алдаа гарлаа. Дахин оролдоно уу.';

const mockSecrets = new Map<string, string>();
const mockIdentity = { password: '' };

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => mockSecrets.set(key, value),
  deleteItemAsync: jest.fn(async (key: string) => mockSecrets.delete(key)),
}));
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: async () => [1],
}));
jest.mock('expo-router', () => {
  const container = { isReady: () => true, getRootState: () => undefined };
  return { router: { dismissTo() {}, replace() {} }, useNavigationContainerRef: () => container };
});
jest.mock('firebase/auth', () => {
  const user = {
    providerData: [{ providerId: 'password' }],
    getIdTokenResult: async () => ({ claims: {} }),
  };
  async function prove(password: string) {
    if (password !== mockIdentity.password) throw { code: 'auth/invalid-credential' };
    return { user };
  }

  return {
    ...jest.requireActual('firebase/auth'),
    onIdTokenChanged: (_: object, announce: (user: object) => void) => announce(user),
    EmailAuthProvider: { credential: (_: string, typed: string) => typed },
    reload: async () => {},
    reauthenticateWithCredential: jest.fn((_: object, typed: string) => prove(typed)),
    updatePassword: async (_: object, password: string) => (mockIdentity.password = password),
  };
});

const savedLogin = () => JSON.parse(mockSecrets.get('velm.login.secret') ?? 'null');
const quickSwitch = () => screen.getByRole('switch', { name: 'Хурууны хээ-аар нэвтрэх' });
const flip = () => act(async () => void fireEvent.press(quickSwitch()));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

async function press(name: string | RegExp) {
  // A dialog takes no press in its first half second.
  await act(() => jest.advanceTimersByTimeAsync(500));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
}

async function openSection() {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ToastProvider>
        <AccountSection account={ACCOUNT} accent={TONES.coral} />
      </ToastProvider>
    </SafeAreaInsetsContext>,
  );
  await act(async () => {});
}

async function confirmWith(password: string) {
  type('Нууц үг', password);
  await press('Асаах');
}

async function changePassword() {
  await press(/Нууц үг солих/);
  type('Одоогийн нууц үг', 'earlier12');
  type('Шинэ нууц үг', 'renewed34');
  type('Шинэ нууц үг давтах', 'renewed34');
  await press('Шинэчлэх');
  await screen.findByText('Нууц үг шинэчлэгдлээ');
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  mockSecrets.clear();
  mockIdentity.password = 'earlier12';
});

test('quick sign-in is turned on, follows a password change, and is turned off', async () => {
  await openSection();
  await flip();
  await confirmWith('earlier12');
  expect(screen.getByText('Асаалаа')).toBeTruthy();
  expect(quickSwitch()).toBeChecked();
  expect(savedLogin()).toEqual({ email: EMAIL, password: 'earlier12' });
  expect(await getSavedAccountCard()).toMatchObject({ name: 'Сарнай', roleLabel: 'Хувь хүн' });

  await changePassword();
  expect(savedLogin()).toEqual({ email: EMAIL, password: 'renewed34' });

  await flip();
  expect(screen.getByText('Унтраалаа')).toBeTruthy();
  expect(quickSwitch()).not.toBeChecked();
  expect(savedLogin()).toBeNull();
});

test.each([
  ['stays empty', undefined, null],
  ['of another account is left alone', 'nomin@example.mn', 'other567'],
  ['of this account is renewed, whatever its case', EMAIL.toUpperCase(), 'renewed34'],
])('after a password change, a slot %s', async (_, owner, password) => {
  if (owner) await saveLogin(owner, 'other567', CARD);
  await openSection();
  await changePassword();
  expect(savedLogin()?.password ?? null).toBe(password);
});

test('the sheet tells a wrong password from a lost network and a failed save', async () => {
  await openSection();
  await flip();

  await confirmWith('mistyped');
  expect(screen.getByText('Нууц үг буруу байна.')).toBeTruthy();

  jest
    .mocked(reauthenticateWithCredential)
    .mockRejectedValueOnce({ code: 'auth/network-request-failed' });
  await confirmWith('earlier12');
  expect(screen.getByText(TRY_AGAIN)).toBeTruthy();

  // The password is in the secure store by the time the card fails to be written.
  const full = new Error('The disk is full.');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await confirmWith('earlier12');
  expect(screen.getByText(TRY_AGAIN)).toBeTruthy();

  await press('Болих');
  expect(quickSwitch()).not.toBeChecked();
  expect(savedLogin()).toBeNull();
});

test('a sign-in that could not be deleted is not reported as off', async () => {
  await saveLogin(EMAIL, 'earlier12', CARD);
  await openSection();
  jest.mocked(deleteItemAsync).mockRejectedValueOnce(new Error('The store is locked.'));

  await flip();

  expect(screen.getByText(TRY_AGAIN)).toBeTruthy();
  expect(screen.queryByText('Унтраалаа')).toBeNull();
  expect(quickSwitch()).toBeChecked();
});

test('the saved sign-in goes with the account, and only then', async () => {
  async function deleteAccount() {
    await press(/Бүртгэл устгах/);
    type('УСТГАХ', 'устгах');
    await press('Устгах');
  }
  await saveLogin(EMAIL, 'earlier12', CARD);
  await openSection();

  fakeServer({});
  await deleteAccount();
  await screen.findByText(/^Серверээс хариу ирсэнгүй/);
  expect(savedLogin()).not.toBeNull();

  fakeServer({ selfDeleteAccount: () => null });
  await deleteAccount();
  expect(savedLogin()).toBeNull();
});
