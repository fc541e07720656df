import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authenticateAsync } from 'expo-local-authentication';

import { logOut, sessionStore } from '@/core/session/session';
import { hasSavedLogin, saveLogin, setRememberedEmail } from '@/domain/credentials/saved-login';
import { fakeServer } from '@/testing/fake-server';

import { LoginForm } from './login-form';

const EMAIL = 'soh@example.mn';
const CARD = {
  name: 'Нарлаг СӨХ',
  roleLabel: 'Байгууллага',
  tone: 'blue',
  photoUrl: null,
} as const;
const OFFER = 'Хурууны хээ-аар нэвтрэх үү?';

const mockSecrets = new Map<string, string>();
const mockIdentity = { password: '', signedIn: false };

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => mockSecrets.delete(key),
}));
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: async () => [1],
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));
jest.mock('expo-router', () => ({
  useNavigationContainerRef: () => null,
  useSegments: () => [],
}));
jest.mock('firebase/auth', () => {
  const user = { uid: 'org', getIdTokenResult: async () => ({ claims: {} }) };
  let announce = (_: object | null) => {};
  const become = (auth: object, signedIn: boolean) => {
    mockIdentity.signedIn = signedIn;
    Object.assign(auth, { currentUser: signedIn ? user : null });
    announce(signedIn ? user : null);
  };

  return {
    ...jest.requireActual('firebase/auth'),
    onIdTokenChanged(_: object, listener: typeof announce) {
      announce = listener;
      announce(null);
    },
    signOut: async (auth: object) => become(auth, false),
    async signInWithEmailAndPassword(auth: object, _: string, password: string) {
      if (password !== mockIdentity.password) throw { code: 'auth/invalid-credential' };
      become(auth, true);
      return { user };
    },
  };
});
jest.mock('firebase/firestore', () => {
  const profile = { type: 'org', status: 'active', profile: { orgName: 'Нарлаг СӨХ' } };
  const read = ({ id }: { id: string }) => ({
    id,
    ref: { path: `users/${id}` },
    exists: () => id === 'org',
    data: () => profile,
    metadata: {},
  });

  return {
    ...jest.requireActual('firebase/firestore'),
    getDoc: async (ref: { id: string }) => read(ref),
    updateDoc: async () => {},
    onSnapshot(ref: { id: string }, _: object, answer: (snapshot: object) => void) {
      answer(read(ref));
      return () => {};
    },
  };
});

const addressField = () => screen.getByLabelText('И-мэйл эсвэл нэвтрэх нэр');

async function press(name: string) {
  // A sheet takes no press in its first half second.
  await act(() => jest.advanceTimersByTimeAsync(500));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
}

async function openPage() {
  render(<LoginForm />);
  await act(async () => {});
}

async function signInByTyping() {
  fireEvent.changeText(addressField(), ` ${EMAIL.toUpperCase()} `);
  fireEvent.changeText(screen.getByLabelText('Нууц үг'), 'secret12');
  await press('Нэвтрэх');
}

async function enterCodeAndArrive() {
  fireEvent.changeText(await screen.findByLabelText('Баталгаажуулах код'), '123456');
  await press('Баталгаажуулах');
  await waitFor(() =>
    expect(sessionStore.getState()).toMatchObject({ user: { uid: 'org' }, landing: '/org' }),
  );
  screen.unmount();
}

beforeEach(async () => {
  jest.useFakeTimers();
  await logOut();
  await AsyncStorage.clear();
  mockSecrets.clear();
  mockIdentity.password = 'secret12';
  fakeServer({
    requestEmailOtp: () => ({ otpId: 'otp' }),
    verifyEmailOtp: () => null,
    checkEmailRegistered: () => ({ registered: true }),
  });
});

test('an accepted offer turns the next sign-in into a device check, with the code still asked', async () => {
  await openPage();
  await signInByTyping();
  await screen.findByText(OFFER);
  await press('Тийм, асаая');
  await enterCodeAndArrive();
  await logOut();
  await setRememberedEmail('someone.else@example.mn');

  await openPage();
  expect(screen.getByText(CARD.name)).toBeTruthy();
  expect(screen.getByText(`Байгууллага · ${EMAIL}`)).toBeTruthy();

  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  await press('Нэвтрэх');
  expect(mockIdentity.signedIn).toBe(false);

  await press('Нэвтрэх');
  await screen.findByText(EMAIL);
  await enterCodeAndArrive();
  expect(mockIdentity.signedIn).toBe(true);
});

test('a declined offer keeps nothing, and the sign-in goes on', async () => {
  await openPage();
  await signInByTyping();
  await screen.findByText(OFFER);
  await press('Одоохондоо болих');

  await enterCodeAndArrive();
  expect(await hasSavedLogin()).toBe(false);
});

test('a password changed elsewhere drops the saved sign-in and falls back to the form', async () => {
  await saveLogin(EMAIL, 'earlier12', CARD);
  await setRememberedEmail('someone.else@example.mn');
  await openPage();

  await press('Нэвтрэх');

  await screen.findByText('Нууц үг буруу байна.');
  expect(addressField().props.value).toBe(EMAIL);
  expect(await hasSavedLogin()).toBe(false);
});

test('another account starts from empty fields and leaves the saved one alone', async () => {
  await saveLogin(EMAIL, 'earlier12', CARD);
  await openPage();

  await press('Өөр бүртгэлээр нэвтрэх');
  expect(addressField().props.value).toBe('');
  await signInByTyping();

  await enterCodeAndArrive();
  expect([...mockSecrets.values()].join()).toContain('earlier12');
});
