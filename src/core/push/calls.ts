import { serverFunction } from '@/core/backend/server-function';

interface PushRegistration {
  token: string;
  deviceId?: string;
  platform: 'android';
}

export const registerPushToken = serverFunction<PushRegistration>('registerPushToken', 'ask');

/** Sent during sign-out without holding it up, so it may reach the server signed out. */
export const unregisterPushToken = serverFunction<{ token: string }>('unregisterPushToken', 'ask');

/** The account's choice, kept as `pushEnabled`; it leaves the device's registration alone. */
export const setPushEnabled = serverFunction<{ enabled: boolean }>('setPushEnabled', 'save');
