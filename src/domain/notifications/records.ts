import { field, record, type RecordOf } from '@/core/backend/fields';

const text = field.maybeText();
const number = field.maybeNumber();

export const notificationRecord = record('notifId', {
  notifId: field.text(),
  type: field.text(),
  /** Which of these an event carries depends on its type. */
  payload: field.map({
    amountMnt: number,
    netAmountMnt: number,
    feeMnt: number,
    points: number,
    score: number,
    expiresAtMs: number,
    expiresAt: number,
    graceEndsAtMs: number,
    reason: text,
    schoolName: text,
    plan: text,
    checkoutUrl: text,
    subId: text,
    kind: text,
    requesterName: text,
    addressFormatted: text,
    courseTitle: text,
    courseId: text,
    centerName: text,
    plannedRouteDate: text,
    vehicleLabel: text,
    orderId: text,
    newsId: text,
    category: text,
    title: text,
    body: text,
    status: text,
    producerName: text,
    comment: text,
    outcome: text,
    href: text,
  }),
  createdAt: field.maybeDate(),
  /** Absent until the server has taken a read mark. */
  readAt: field.maybeDate(),
});

export type AppNotification = RecordOf<typeof notificationRecord>;
export type NotificationPayload = AppNotification['payload'];
