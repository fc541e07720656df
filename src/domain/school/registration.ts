import { digitsOf } from '@/core/format/phone';

import { isPupilAge } from './pupil-age';

/** The texts of the form with which staff register a pupil on the spot. */
export const EMPTY_REGISTRATION = { name: '', age: '', className: '' };
export type Registration = typeof EMPTY_REGISTRATION;

/** What the age field keeps of a typed text. */
export const typedAge = (text: string) => digitsOf(text).slice(0, 2);

/** The pupil to register, or the first field that is at fault. */
export function checkRegistration(fields: Registration) {
  const displayName = fields.name.trim();
  const age = Number(fields.age);
  if (!displayName) return { fault: 'name' } as const;
  if (!isPupilAge(age)) return { fault: 'age' } as const;
  return { pupil: { displayName, age, className: fields.className.trim() || undefined } };
}
