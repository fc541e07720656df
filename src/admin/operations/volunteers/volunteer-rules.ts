import { statusChips } from '@/admin/kit/inbox/status-chips';
import type { PillTone } from '@/design-system';

import type { Applicant, VolunteerDecision } from './records';

type Look = { label: string; tone: PillTone };

/** The labels stay Mongolian in both languages: the dictionary has them in other senses. */
export const VOLUNTEER_STATUS: Record<'new' | VolunteerDecision, Look> = {
  new: { label: 'Шинэ', tone: 'coral' },
  contacted: { label: 'Холбогдсон', tone: 'blue' },
  accepted: { label: 'Хүлээн авсан', tone: 'green' },
  declined: { label: 'Татгалзсан', tone: 'neutral' },
};

export const VOLUNTEER_CHIPS = statusChips(VOLUNTEER_STATUS).map((chip) => ({
  ...chip,
  untranslated: true,
}));

export const volunteerSearchTexts = ({ name, phone, email, interest, message }: Applicant) => [
  name,
  phone,
  email,
  interest,
  message,
];
