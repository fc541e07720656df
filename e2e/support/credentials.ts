import { settings } from '@/settings';

import { config } from '../../dev-backend/engine/config';
import type { App } from './app';

type Typist = Pick<App, 'fill' | 'press'>;

export const NEW_PASSWORD = 'Fresh-pass42';
export const CODE_STEP = 'Баталгаажуулах код илгээлээ';
export const SIGN_IN_REQUEST = 'signInWithPassword';

/** Whether the device holds a session. */
export const signedIn = async (app: App) =>
  (await app.stored(`firebase:authUser:${settings.firebase.apiKey}:[DEFAULT]`)) !== null;

/** Fills in and sends the sign-in form. */
export async function logIn(app: Typist, address: string, password = config.password) {
  await app.fill({ 'И-мэйл эсвэл нэвтрэх нэр': address, 'Нууц үг': password });
  await app.press('Нэвтрэх');
}

export async function confirmCode(app: Typist, code: string) {
  await app.fill({ 'Баталгаажуулах код': code });
  await app.press('Баталгаажуулах');
}

/** A code that is sure to be wrong. */
export const otherThan = (code: string) => (code === '000000' ? '111111' : '000000');
