import { digitsOf } from '@/core/format/phone';
import { PLATFORM_QR_PREFIX } from '@/domain/platform/qr-prefix';

const TOKEN_PREFIX = 'velm:handin:';
const CODE_AND_TOKEN = /^velm:c:(?:\d{8})?\.([a-z]{16,64})$/i;

export const CHILD_QR_PREFIX = 'velm:c:';
export const CHILD_CODE_LENGTH = 8;

/** The text of a pupil's personal QR code. */
export function encodeChildQr(childCode: string): string {
  return `${CHILD_QR_PREFIX}${childCode}`;
}

/**
 * The personal code in a scanned or typed text. A hand-in request may carry its pupil's code too,
 * so a caller that takes both kinds tries `parseChildHandinQr` first.
 */
export function parseChildQr(scanned: string): string | null {
  const text = scanned.trim().toLowerCase();
  if (text.startsWith(PLATFORM_QR_PREFIX) && !text.startsWith(CHILD_QR_PREFIX)) return null;
  const code = digitsOf(text);
  return code.length === CHILD_CODE_LENGTH ? code : null;
}

/** The token of a scanned hand-in request, in either of the two forms that the server issues. */
export function parseChildHandinQr(scanned: string): string | null {
  const text = scanned.trim();
  const token = CODE_AND_TOKEN.exec(text)?.[1];
  if (token) return token.toLowerCase();
  if (!text.toLowerCase().startsWith(TOKEN_PREFIX)) return null;
  return text.slice(TOKEN_PREFIX.length) || null;
}

/** "1234 5678"; a text of another length stays as it is. */
export function formatChildCode(code: string): string {
  return code.length === CHILD_CODE_LENGTH ? `${code.slice(0, 4)} ${code.slice(4)}` : code;
}
