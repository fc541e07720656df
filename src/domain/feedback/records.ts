import { field, record, type RecordOf } from '@/core/backend/fields';

/** In the order that the form offers them. */
export const FEEDBACK_KINDS = [
  'not_working',
  'bug',
  'order',
  'payment',
  'account',
  'price',
  'idea',
  'other',
] as const;
export type FeedbackKind = (typeof FEEDBACK_KINDS)[number];

export const FEEDBACK_KIND_LABEL: Record<FeedbackKind, string> = {
  not_working: 'Ажиллахгүй байна',
  bug: 'Алдаа гарч байна',
  order: 'Захиалгын асуудал',
  payment: 'Төлбөр, мөнгө',
  account: 'Бүртгэл, нэвтрэх',
  price: 'Үнэ, ханшийн асуудал',
  idea: 'Санал байна',
  other: 'Бусад',
};

export const FEEDBACK_STATUS_LABEL: Record<FeedbackStatus, string> = {
  new: 'Хүлээгдэж байна',
  in_progress: 'Авч үзэж байна',
  resolved: 'Шийдэгдсэн',
};

/** The lengths count the trimmed message. */
export const FEEDBACK_LIMITS = { minLength: 10, maxLength: 2000, photos: 4 };

export const FEEDBACK_STATUSES = ['new', 'in_progress', 'resolved'] as const;
export type FeedbackStatus = (typeof FEEDBACK_STATUSES)[number];

export const feedbackFields = {
  feedbackId: field.text(),
  kind: field.oneOf(FEEDBACK_KINDS, 'other'),
  message: field.text(),
  status: field.oneOf(FEEDBACK_STATUSES, 'new'),
  createdAt: field.maybeDate(),
};

/** `feedback/{feedbackId}`: a report or a suggestion, as its sender follows it. */
export const feedbackRecord = record('feedbackId', feedbackFields);
export type Feedback = RecordOf<typeof feedbackRecord>;
