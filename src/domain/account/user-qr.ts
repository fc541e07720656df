import { isValidPhone, normalizePhone } from '@/core/format/phone';
import { PLATFORM_QR_PREFIX } from '@/domain/platform/qr-prefix';

const ACCOUNT_PREFIX = 'velm:u:';

function nationalPhone(text: string): string | null {
  const phone = normalizePhone(text);
  return isValidPhone(phone) ? phone : null;
}

/** The text of an account's own QR code; null without a valid phone. */
export function encodeUserQr(phoneText: string | null | undefined): string | null {
  const phone = nationalPhone(phoneText ?? '');
  return phone && `${ACCOUNT_PREFIX}${phone}`;
}

/** The 8-digit phone in a scanned account code or bare number; null for the platform's other codes. */
export function decodeUserQr(scanned: string | null | undefined): string | null {
  const text = (scanned ?? '').trim().toLowerCase();
  if (text.startsWith(ACCOUNT_PREFIX)) return nationalPhone(text.slice(ACCOUNT_PREFIX.length));
  return text.startsWith(PLATFORM_QR_PREFIX) ? null : nationalPhone(text);
}
