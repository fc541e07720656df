import { isValidEmail } from '@/core/format/email';
import { digitsOf, isValidPhone, normalizePhone, phoneToForm } from '@/core/format/phone';
import type { UserProfile } from '@/core/identity/account';
import { nameProblem } from '@/domain/account/display-name';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import { realEmail } from '@/domain/account/real-email';
import { normalizeWeekHours } from '@/domain/centers/week-hours';

/** The editable values of an account, as the form holds them. */
export function formFrom({ displayName = '', email = '', phone, profile }: UserProfile) {
  return {
    displayName,
    email,
    phone: phoneToForm(phone),
    orgName: profile.orgName ?? '',
    centerName: profile.centerName ?? '',
    acceptedMaterials: profile.acceptedMaterials ?? [],
    acceptsWalkIns: profile.acceptsWalkIns ?? false,
    weekHours: normalizeWeekHours(profile.weekHours),
    hoursNote: profile.hoursNote ?? '',
  };
}

export type ProfileForm = ReturnType<typeof formFrom>;

export type FieldErrors = Partial<Record<keyof ProfileForm, string>>;

/** The form's errors, untranslated. Of two errors in one field, the later one is kept. */
export function validate(form: ProfileForm, account: UserProfile): FieldErrors {
  const { type } = account;
  const stored = formFrom(account);
  const nameError = nameProblem(form.displayName.trim());
  const email = form.email.trim();
  const needsPhone = type === 'regular' || digitsOf(form.phone) !== '';
  const errors: FieldErrors = {};

  if (nameError) errors.displayName = nameError;
  if (email && !isValidEmail(email)) errors.email = 'И-мэйл буруу байна.';
  if (!email && (type === 'org' || type === 'center')) errors.email = 'И-мэйл шаардлагатай.';
  if (needsPhone && !isValidPhone(form.phone)) errors.phone = 'Утасны дугаар буруу байна.';
  if (email !== stored.email && form.phone !== stored.phone) {
    errors.email = 'И-мэйл, утсыг нэг дор солих боломжгүй. Тус тусад нь хадгална уу.';
  }
  if (type === 'org' && !form.orgName.trim()) errors.orgName = 'Байгууллагын нэр оруулна уу.';
  if (type === 'center' && !form.centerName.trim()) errors.centerName = 'Цэгийн нэр оруулна уу.';
  return errors;
}

/** Whether a map of changes or of errors is empty. */
export const isEmpty = (map: object) => Object.keys(map).length === 0;

const differs = (a: unknown, b: unknown) => JSON.stringify(a) !== JSON.stringify(b);

function businessChanges(form: ProfileForm, stored: ProfileForm, type: UserProfile['type']) {
  const changes: NonNullable<ProfileUpdates['profile']> = {};
  if (type === 'org' && form.orgName !== stored.orgName) changes.orgName = form.orgName.trim();
  if (type !== 'center') return changes;

  const { centerName, acceptsWalkIns, weekHours, acceptedMaterials } = form;
  const hoursNote = form.hoursNote.trim();
  if (centerName !== stored.centerName) changes.centerName = centerName.trim();
  if (acceptsWalkIns !== stored.acceptsWalkIns) changes.acceptsWalkIns = acceptsWalkIns;
  if (differs(normalizeWeekHours(weekHours), stored.weekHours)) changes.weekHours = weekHours;
  if (hoursNote !== stored.hoursNote) changes.hoursNote = hoursNote;
  if (differs(acceptedMaterials, stored.acceptedMaterials)) {
    changes.acceptedMaterials = acceptedMaterials;
  }
  return changes;
}

/** What the form changes about the account. An emptied e-mail or phone is no change. */
export function buildUpdates(form: ProfileForm, account: UserProfile): ProfileUpdates {
  const stored = formFrom(account);
  const displayName = form.displayName.trim();
  const email = form.email.trim().toLowerCase();
  const phone = normalizePhone(form.phone);
  const profile = businessChanges(form, stored, account.type);
  const updates: ProfileUpdates = {};

  if (displayName !== stored.displayName.trim()) updates.displayName = displayName;
  if (email && email !== stored.email.trim().toLowerCase()) updates.email = email;
  if (phone && phone !== stored.phone) updates.phone = phone;
  if (!isEmpty(profile)) updates.profile = profile;
  return updates;
}

/** A new e-mail is always confirmed by a code; a new phone, where there is an address to send to. */
export function needsCode({ email, phone }: ProfileUpdates, account: UserProfile): boolean {
  return Boolean(email || (phone && realEmail(account.email)));
}
