/** The problems a requester can report with a planned pickup, in display order. */
export const ORDER_ISSUE_REASONS = [
  'not_arrived',
  'late',
  'cannot_reach',
  'wrong_time',
  'other',
] as const;

export type OrderIssueReason = (typeof ORDER_ISSUE_REASONS)[number];

export const ORDER_ISSUE_LABELS: Readonly<Record<OrderIssueReason, string>> = {
  not_arrived: 'Машин ирээгүй',
  late: 'Хугацаа хоцорсон',
  cannot_reach: 'Холбогдож чадахгүй байна',
  wrong_time: 'Тохирсон цаг таарахгүй байна',
  other: 'Бусад',
};

export const ORDER_ISSUE_NOTE_MAX_LENGTH = 400;
