import { field, record, type RecordOf } from '@/core/backend/fields';

/** The statuses that staff can give an application, which starts as "new". */
export const VOLUNTEER_DECISIONS = ['contacted', 'accepted', 'declined'] as const;
export type VolunteerDecision = (typeof VOLUNTEER_DECISIONS)[number];

/** `volunteerApplications/{applicationId}` */
export const applicantRecord = record('applicationId', {
  applicationId: field.text(),
  name: field.text(),
  phone: field.text(),
  email: field.maybeText(),
  interest: field.maybeText(),
  message: field.maybeText(),
  /** Kept as text: an unknown status looks like a new one, but is not counted as such. */
  status: field.text(),
  adminNote: field.maybeText(),
  createdAt: field.maybeDate(),
});
export type Applicant = RecordOf<typeof applicantRecord>;
