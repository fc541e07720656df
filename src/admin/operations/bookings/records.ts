import { field, record, type RecordOf } from '@/core/backend/fields';
import type { Booking } from '@/domain/courses/records';

/** `users/{uid}`: what the list shows of whoever booked. */
export const personRecord = record('uid', {
  uid: field.text(),
  displayName: field.maybeText(),
  phone: field.maybeText(),
  email: field.maybeText(),
});
export type Person = RecordOf<typeof personRecord>;

/** A booking with its person and its course's title, as far as those could be read. */
export interface CourseRegistration extends Booking {
  person?: Person;
  currentTitle?: string;
}
