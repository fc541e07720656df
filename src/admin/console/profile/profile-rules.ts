import { isValidEmail } from '@/core/format/email';
import { isValidPhone, phoneToForm } from '@/core/format/phone';
import type { UserProfile } from '@/core/identity/account';
import { nameProblem } from '@/domain/account/display-name';
import type { ProfileUpdates } from '@/domain/account/profile-calls';

export interface Details {
  name: string;
  phone: string;
}

type Stored = Partial<Pick<UserProfile, 'displayName' | 'phone'>>;

export function detailsOf({ displayName = '', phone }: Stored): Details {
  return { name: displayName, phone: phoneToForm(phone) };
}

/** What is wrong with each field, untranslated. Staff need no phone. */
export function detailsErrors({ name, phone }: Details): Partial<Details> {
  return {
    name: nameProblem(name.trim()),
    phone: phone && !isValidPhone(phone) ? 'Утасны дугаар буруу байна.' : undefined,
  };
}

/** What differs from the account, or null. Unlike a member's, an emptied phone is a change. */
export function detailsChanges({ name, phone }: Details, account: Stored): ProfileUpdates | null {
  const stored = detailsOf(account);
  const updates: ProfileUpdates = {};
  if (name.trim() !== stored.name) updates.displayName = name.trim();
  if (phone !== stored.phone) updates.phone = phone;
  return Object.keys(updates).length > 0 ? updates : null;
}

/** Why no link can be sent to the trimmed `address`, untranslated, or null. */
export function emailChangeProblem(address: string, password: string, current = ''): string | null {
  if (!isValidEmail(address)) return 'Зөв и-мэйл хаяг оруулна уу.';
  if (address.toLowerCase() === current.toLowerCase()) {
    return 'Шинэ и-мэйл одоогийнхтой ижил байна.';
  }
  return password ? null : 'Одоогийн нууц үгээ оруулна уу.';
}
