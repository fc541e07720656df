import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** The kinds of offering that are booked as a course, in the order of the list's picker. */
export const COURSE_CATEGORIES = ['training', 'event', 'job', 'consultant'] as const;
export type CourseCategory = (typeof COURSE_CATEGORIES)[number];

const lessonSchema = v.object({
  id: field.text(),
  title: field.text(),
  description: field.maybeText(),
  posterUrl: field.maybeText(),
  durationSec: field.maybeNumber(),
  order: field.number(),
});
/** What anyone may know of a lesson. Its video and files are in its `LessonSource`. */
export type Lesson = v.InferOutput<typeof lessonSchema>;

/** `courses/{courseId}` */
export const courseRecord = record('courseId', {
  courseId: field.text(),
  title: field.text(),
  description: field.maybeText(),
  category: field.maybeOneOf(COURSE_CATEGORIES),
  priceMnt: field.number(),
  /** Absent when the seats are not limited. */
  capacity: field.maybeNumber(),
  confirmedCount: field.number(),
  coverUrl: field.maybeText(),
  imageUrls: field.list(v.string()),
  /** By the index of `imageUrls`. */
  imagePublicIds: field.maybeList(field.text()),
  lessons: field.list(lessonSchema),
  instructor: field.maybeText(),
  durationLabel: field.maybeText(),
  order: field.maybeNumber(),
  published: field.flag(),
  startsAt: field.maybeDate(),
  location: field.maybeText(),
});
export type Course = RecordOf<typeof courseRecord>;

/** `courses/{courseId}/content/{lessonId}`, which only a confirmed booking opens. */
export const lessonSourceRecord = record('id', {
  id: field.text(),
  videoUrl: field.maybeText(),
  videoPublicId: field.maybeText(),
  /** Loose, since the course editor saves each handout back whole. */
  materials: field.list(v.looseObject({ id: field.text(), name: field.text(), url: v.string() })),
});
export type LessonSource = RecordOf<typeof lessonSourceRecord>;

export type BookingStatus = 'pending_payment' | 'confirmed' | 'cancelled';

const PAYMENT_METHODS = ['free', 'points', 'byl'] as const;
export type BookingPaymentMethod = (typeof PAYMENT_METHODS)[number];

/** `bookings/{bookingId}` */
export const bookingRecord = record('bookingId', {
  bookingId: field.text(),
  userUid: field.text(),
  courseId: field.text(),
  courseTitle: field.text(),
  /** A `BookingStatus`, kept as text because an unknown one is shown as it is stored. */
  status: field.text(),
  paymentMethod: field.maybeOneOf(PAYMENT_METHODS),
  pointsRedeemed: field.number(),
  /** The part of the price that is paid in money. */
  amountMnt: field.number(),
  createdAt: field.maybeDate(),
  paidAt: field.maybeDate(),
});
export type Booking = RecordOf<typeof bookingRecord>;
