import AsyncStorage from '@react-native-async-storage/async-storage';
import { authenticateAsync } from 'expo-local-authentication';
import { deleteItemAsync, setItemAsync } from 'expo-secure-store';

import {
  clearSavedLogin,
  followAddress,
  getBiometricInfo,
  getRememberedEmail,
  getSavedAccountCard,
  hasSavedLogin,
  readLoginWithBiometrics,
  saveLogin,
} from './saved-login';

const mockSecrets = new Map<string, string>();
const mockSensor = { enrolled: true, kinds: ['finger'] };

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: jest.fn(async (key: string, value: string) => mockSecrets.set(key, value)),
  deleteItemAsync: jest.fn(async (key: string) => mockSecrets.delete(key)),
}));
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 'finger', FACIAL_RECOGNITION: 'face' },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => mockSensor.enrolled,
  supportedAuthenticationTypesAsync: async () => mockSensor.kinds,
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

const card = { name: 'Бат', roleLabel: 'Сурагч', tone: 'violet', photoUrl: null } as const;
const save = () => saveLogin(' bat@example.mn ', 'secret12', card);

beforeEach(async () => {
  jest.clearAllMocks();
  mockSecrets.clear();
  await AsyncStorage.clear();
});

test.each([
  [false, ['finger'], ''],
  [true, ['finger', 'face'], 'Face ID'],
  [true, ['iris', 'finger'], 'Хурууны хээ'],
  [true, ['iris'], 'Дэлгэцийн түгжээ'],
])('enrolled: %s, kinds: %j is offered as "%s"', async (enrolled, kinds, label) => {
  Object.assign(mockSensor, { enrolled, kinds });
  expect(await getBiometricInfo()).toEqual({ available: enrolled, label });
});

test('the password lies in the secure store alone and comes out only after the check', async () => {
  expect(await readLoginWithBiometrics('?')).toBeNull();
  expect(authenticateAsync).not.toHaveBeenCalled();

  expect(await save()).toBe(true);
  expect(await getSavedAccountCard()).toEqual({ ...card, email: 'bat@example.mn' });
  const plainItems = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(plainItems.join()).not.toContain('secret12');

  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  expect(await readLoginWithBiometrics('?')).toBeNull();
  expect(await readLoginWithBiometrics('?')).toEqual({
    email: 'bat@example.mn',
    password: 'secret12',
  });
});

test("a saved sign-in follows its own account to a new address, and no other's", async () => {
  await save();
  await followAddress('Saraa@example.mn', 'saraa@new.mn');
  expect(await getRememberedEmail()).toBe('saraa@new.mn');
  expect(await getSavedAccountCard()).toMatchObject({ email: 'bat@example.mn' });

  await followAddress('Bat@example.mn', 'bat@new.mn');
  expect(await getRememberedEmail()).toBe('bat@new.mn');
  expect(await getSavedAccountCard()).toEqual({ ...card, email: 'bat@new.mn' });
  expect(await readLoginWithBiometrics('?')).toEqual({ email: 'bat@new.mn', password: 'secret12' });
});

test('without a secure store nothing is saved', async () => {
  jest.mocked(setItemAsync).mockRejectedValueOnce(new Error('unavailable'));
  expect(await save()).toBe(false);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('clearing keeps the address, and drops the card even when the secret will not go', async () => {
  await save();
  jest.mocked(deleteItemAsync).mockRejectedValueOnce(new Error('locked'));
  await clearSavedLogin();
  expect(await getSavedAccountCard()).toBeNull();

  await clearSavedLogin();
  expect(await hasSavedLogin()).toBe(false);
  expect(await getRememberedEmail()).toBe('bat@example.mn');
});

test.each([
  ['{"email":"a@b.mn"}', null],
  ['{"name":', null],
  [
    '{"email":"a@b.mn","name":"Бат","tone":"pink"}',
    { email: 'a@b.mn', name: 'Бат', roleLabel: '', tone: 'coral', photoUrl: null },
  ],
])('the stored card %s', async (stored, read) => {
  await AsyncStorage.setItem('velm.login.card', stored);
  expect(await getSavedAccountCard()).toEqual(read);
});
