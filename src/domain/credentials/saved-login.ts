// The quick sign-in. Its items outlive sign-out, and none of these operations rejects.
import * as v from 'valibot';

import { field } from '@/core/backend/fields';
import { biometricKind, passDeviceCheck, type BiometricKind } from '@/core/device/biometrics';
import { secureStore } from '@/core/device/secure-store';
import { storage } from '@/core/device/storage';

const EMAIL_KEY = 'velm.login.email';
const CARD_KEY = 'velm.login.card';
const SECRET_KEY = 'velm.login.secret';

const CHECK_LABELS: Record<BiometricKind, string> = {
  face: 'Face ID',
  fingerprint: 'Хурууны хээ',
  other: 'Дэлгэцийн түгжээ',
};

const AVATAR_TONES = ['coral', 'blue', 'green', 'amber', 'teal', 'violet', 'navy'] as const;

const filledText = v.pipe(v.string(), v.nonEmpty());

const savedLogin = v.object({ email: filledText, password: filledText });

const savedAccountCard = v.object({
  name: filledText,
  email: filledText,
  roleLabel: field.text(),
  tone: field.oneOf(AVATAR_TONES, 'coral'),
  photoUrl: v.fallback(v.nullable(v.string()), null),
});

export type SavedAccountCard = v.InferOutput<typeof savedAccountCard>;

function parseItem<Schema extends v.GenericSchema>(schema: Schema, stored: string | null) {
  const item = v.safeParse(v.pipe(v.string(), v.parseJson(), schema), stored);
  return item.success ? item.output : null;
}

const normalize = (address: string) => address.trim().toLowerCase();
export const isSameAddress = (one: string, other: string) => normalize(one) === normalize(other);

const readSecret = () => secureStore.get(SECRET_KEY).catch(() => null);

/** The address that last signed in on this device. */
export const getRememberedEmail = () => storage.get(EMAIL_KEY).catch(() => null);

/** Remembers an address for the sign-in form; a blank one is forgotten instead. */
export async function setRememberedEmail(address: string): Promise<void> {
  const email = address.trim();
  await (email ? storage.set(EMAIL_KEY, email) : storage.remove(EMAIL_KEY)).catch(() => {});
}

/** Whether the device offers a check, and its name, untranslated. */
export async function getBiometricInfo(): Promise<{ available: boolean; label: string }> {
  const kind = await biometricKind().catch(() => null);
  return { available: kind !== null, label: kind ? CHECK_LABELS[kind] : '' };
}

export const hasSavedLogin = async () => Boolean(await readSecret());

export async function getSavedAccountCard(): Promise<SavedAccountCard | null> {
  return parseItem(savedAccountCard, await storage.get(CARD_KEY).catch(() => null));
}

/** Keeps a sign-in, the password in the secure store alone; false when a step failed. */
export async function saveLogin(
  address: string,
  password: string,
  card?: Omit<SavedAccountCard, 'email'>,
): Promise<boolean> {
  const email = address.trim();
  try {
    await secureStore.set(SECRET_KEY, JSON.stringify({ email, password }));
    await setRememberedEmail(email);
    if (card) await storage.set(CARD_KEY, JSON.stringify({ ...card, email }));
    return true;
  } catch {
    return false;
  }
}

/** Keeps what the device offers at the sign-in in step with an account that changed its address. */
export async function followAddress(from: string, to: string): Promise<void> {
  const login = parseItem(savedLogin, await readSecret());
  const card = await getSavedAccountCard();
  if (login && card && isSameAddress(login.email, from)) await saveLogin(to, login.password, card);
  else await setRememberedEmail(to);
}

/** Deletes the saved sign-in; the remembered address stays. */
export async function clearSavedLogin(): Promise<void> {
  await Promise.allSettled([secureStore.remove(SECRET_KEY), storage.remove(CARD_KEY)]);
}

/** The saved credentials, released only once the device's check is passed. */
export async function readLoginWithBiometrics(prompt: string) {
  const secret = await readSecret();
  if (!secret) return null;
  const passed = await passDeviceCheck(prompt, 'Болих').catch(() => false);
  return passed ? parseItem(savedLogin, secret) : null;
}
