import { settings } from '@/settings';

const USERNAME_RE = /^[a-z][a-z0-9._]{2,19}$/;

const RESERVED_NAMES = new Set([
  'admin',
  'administrator',
  'velmora',
  'velm',
  'support',
  'help',
  'info',
  'root',
  'system',
  'collector',
  'child',
  'test',
]);

const CHILD_EMAIL_DOMAIN = settings.childEmailDomain;

/** A typed login name in lower case and without any whitespace. */
export function normalizeUsername(typed: string): string {
  return typed.toLowerCase().replace(/\s+/g, '');
}

/** Whether a pupil may take this name. Normalise it first. */
export function isValidUsername(name: string): boolean {
  return USERNAME_RE.test(name) && !RESERVED_NAMES.has(name);
}

/** The synthetic address under which a pupil without an e-mail address signs in. */
export function usernameToEmail(name: string): string {
  return `${name}@${CHILD_EMAIL_DOMAIN}`;
}

/** Such an address receives no mail, so screens show it as none. */
export function isSyntheticChildEmail(address: string): boolean {
  return address.trim().toLowerCase().endsWith(`@${CHILD_EMAIL_DOMAIN}`);
}

/** The address to sign in with, from a field that takes an address or a login name; empty if blank. */
export function loginAddressToEmail(typed: string): string {
  const text = typed.trim().toLowerCase();
  return text === '' || text.includes('@') ? text : usernameToEmail(normalizeUsername(text));
}
