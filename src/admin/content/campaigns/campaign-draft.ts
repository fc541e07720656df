import { DAY_MS } from '@/core/format/calendar';

import type { Campaign, CampaignSchedule } from './records';
import { validateSchedule } from './schedule';
import { ubParts } from './ub-time';

export const TITLE_MAX = 80;
export const BODY_MAX = 240;

export const AUDIENCES = [
  { value: 'all', label: 'Бүгд' },
  { value: 'regular', label: 'Иргэн' },
  { value: 'org', label: 'Байгууллага' },
  { value: 'center', label: 'Дахивар нөөцийн цэг' },
];

/** The schedule's fields are flattened into the draft, and survive a change of `repeat`. */
export interface CampaignDraft {
  title: string;
  body: string;
  audience: string;
  active: boolean;
  hour: number;
  minute: number;
  repeat: string;
  weekdays: number[];
  startDate: string;
  endDate: string;
}

export const BLANK_CAMPAIGN: CampaignDraft = {
  title: '',
  body: '',
  audience: 'all',
  active: true,
  hour: 10,
  minute: 0,
  repeat: 'once',
  weekdays: [],
  startDate: '',
  endDate: '',
};

/** The day that a campaign without a schedule starts out with. */
export const ubTomorrow = () => ubParts(Date.now() + DAY_MS).date;

export function draftOf({ title, body, audience, active, schedule }: Campaign): CampaignDraft {
  const message = { title, body, audience, active };
  if (!schedule) return { ...BLANK_CAMPAIGN, ...message, startDate: ubTomorrow() };

  const { hour, minute = 0, repeat, weekdays = [], startDate = '', endDate = '' } = schedule;
  return { ...message, hour, minute, repeat, weekdays, startDate, endDate };
}

/** The schedule as it is checked and saved: without what the form holds for other repeats. */
export function cleanSchedule(draft: CampaignDraft): CampaignSchedule {
  const { hour, minute, repeat, weekdays, startDate, endDate } = draft;
  return {
    hour,
    minute,
    repeat,
    ...(repeat === 'weekly' && weekdays.length > 0 && { weekdays }),
    ...(startDate && { startDate }),
    ...(repeat !== 'once' && endDate && { endDate }),
  };
}

/** The campaign as it is saved. */
export function payloadOf(draft: CampaignDraft) {
  const { title, body, audience, active } = draft;
  return {
    title: title.trim(),
    body: body.trim(),
    audience,
    active,
    schedule: cleanSchedule(draft),
  };
}

/** Why the draft cannot be saved, or null. */
export function draftProblem(draft: CampaignDraft): string | null {
  if (!draft.title.trim() || !draft.body.trim()) return 'Гарчиг ба текст хоёуланг нь бөглөнө үү.';
  return validateSchedule(cleanSchedule(draft));
}
