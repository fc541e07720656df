import {
  authenticateAsync,
  AuthenticationType,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

export type BiometricKind = 'face' | 'fingerprint' | 'other';

/** The check this device offers; null without hardware or enrolment, and so in a browser. */
export async function biometricKind(): Promise<BiometricKind | null> {
  const [hardware, enrolled, kinds] = await Promise.all([
    hasHardwareAsync(),
    isEnrolledAsync(),
    supportedAuthenticationTypesAsync(),
  ]);
  if (!hardware || !enrolled) return null;
  if (kinds.includes(AuthenticationType.FACIAL_RECOGNITION)) return 'face';
  return kinds.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'other';
}

/** Shows the device's check, with the screen lock as fallback; true when it was passed. */
export async function passDeviceCheck(promptMessage: string, cancelLabel: string) {
  const { success } = await authenticateAsync({
    promptMessage,
    cancelLabel,
    disableDeviceFallback: false,
  });
  return success;
}
