import type { AdminBtnTone } from '@/admin/kit';
import { userTypeLabel } from '@/admin/shared/account-labels';
import { dotted } from '@/core/format/join';
import type { PillTone } from '@/design-system';
import {
  FEEDBACK_STATUS_LABEL,
  FEEDBACK_STATUSES,
  type FeedbackStatus,
} from '@/domain/feedback/records';

import type { FeedbackReport } from './records';

interface Move {
  to: FeedbackStatus;
  label: string;
  tone: AdminBtnTone;
}

const TAKE_UP: Move = { to: 'in_progress', label: 'Авч үзэж байна', tone: 'ghost' };
const RESOLVE: Move = { to: 'resolved', label: 'Шийдсэн болгох', tone: 'green' };
const REOPEN: Move = { to: 'new', label: 'Дахин нээх', tone: 'ghost' };

const STAGES: Record<FeedbackStatus, { tone: PillTone; moves: Move[] }> = {
  new: { tone: 'coral', moves: [TAKE_UP, RESOLVE] },
  in_progress: { tone: 'blue', moves: [RESOLVE] },
  resolved: { tone: 'green', moves: [TAKE_UP, REOPEN] },
};

export const FEEDBACK_CHIPS = FEEDBACK_STATUSES.map((value) => ({
  value,
  label: FEEDBACK_STATUS_LABEL[value],
}));

/** A status's pill and buttons. One that is not known is treated as new. */
export function stageOf(stored: string) {
  const status = FEEDBACK_STATUSES.find((known) => known === stored) ?? 'new';
  return { label: FEEDBACK_STATUS_LABEL[status], ...STAGES[status] };
}

/** "android · v1.2.0 · /wallet"; empty when neither the platform nor the version is known. */
export function technicalLine({
  platform,
  appVersion,
  screen,
}: Partial<Pick<FeedbackReport, 'platform' | 'appVersion' | 'screen'>>): string {
  return platform || appVersion ? dotted(platform, appVersion && `v${appVersion}`, screen) : '';
}

export const feedbackSearchTexts = ({ name, phone, email, message, role }: FeedbackReport) => [
  name,
  phone,
  email,
  message,
  userTypeLabel(role),
];
