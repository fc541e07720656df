import { numberOrNone, numberText, textOrNone } from '@/admin/kit/format/field-texts';
import { coverProblem } from '@/admin/kit/uploads/cover';
import type { UploadFile } from '@/admin/kit/uploads/upload-file';
import { dotted } from '@/core/format/join';
import type { Translate } from '@/core/language/translate';
import { CATEGORY_LABELS, categoryLabel, priceText } from '@/domain/courses/labels';
import type { Course, CourseCategory, LessonSource } from '@/domain/courses/records';

import type { WholeLesson } from './calls';
import { lessonToSend, wholeLessons } from './lesson-rules';

export interface CourseDraft {
  category: CourseCategory;
  order: string;
  title: string;
  description: string;
  instructor: string;
  durationLabel: string;
  price: string;
  capacity: string;
  cover: UploadFile | null;
  lessons: readonly WholeLesson[];
  /**
   * The lessons are whole, with their videos and handouts. Saved without those, they would lose them.
   */
  sourcesReady: boolean;
  /** Each image's id is its address. */
  gallery: readonly { id: string; publicId: string }[];
  published: boolean;
}

export const BLANK_COURSE: CourseDraft = {
  category: 'training',
  order: '',
  title: '',
  description: '',
  instructor: '',
  durationLabel: '',
  price: '',
  capacity: '',
  cover: null,
  lessons: [],
  sourcesReady: true,
  gallery: [],
  published: true,
};

/** A stored course with its lessons' videos and handouts, once those have been read as well. */
export type WholeCourse = Course & { sources?: readonly LessonSource[] };

export function draftOf({ sources, ...course }: WholeCourse): CourseDraft {
  return {
    category: course.category ?? BLANK_COURSE.category,
    order: numberText(course.order),
    title: course.title,
    description: course.description ?? '',
    instructor: course.instructor ?? '',
    durationLabel: course.durationLabel ?? '',
    price: numberText(course.priceMnt),
    capacity: numberText(course.capacity),
    cover: null,
    lessons: wholeLessons(course.lessons, sources),
    sourcesReady: sources !== undefined || course.lessons.length === 0,
    gallery: course.imageUrls.map((id, index) => ({
      id,
      publicId: course.imagePublicIds?.[index] ?? '',
    })),
    published: course.published,
  };
}

const priceOf = ({ price }: CourseDraft) => numberOrNone(price) ?? 0;

/** Why the draft cannot be saved, or null. */
export function draftProblem(draft: CourseDraft): string | null {
  if (!draft.title.trim()) return 'Гарчиг оруулна уу.';
  const price = priceOf(draft);
  if (!Number.isFinite(price) || price < 0) return 'Зөв үнэ оруулна уу (үнэгүй бол 0).';
  return coverProblem(draft.cover);
}

/** What a save sends, beside the id and a new cover. */
export function fieldsToSend(draft: CourseDraft, t: Translate) {
  return {
    category: draft.category,
    title: draft.title.trim(),
    description: textOrNone(draft.description),
    instructor: textOrNone(draft.instructor),
    priceMnt: Math.round(priceOf(draft)),
    capacity: numberOrNone(draft.capacity),
    durationLabel: textOrNone(draft.durationLabel),
    order: numberOrNone(draft.order),
    published: draft.published,
    lessons: draft.sourcesReady ? draft.lessons.map((one) => lessonToSend(one, t)) : undefined,
    imageUrls: draft.gallery.map(({ id }) => id),
    imagePublicIds: draft.gallery.map(({ publicId }) => publicId),
  };
}

/** "Эвэнт · 25,000₮ · Бүртгэл: 3/20" */
export function courseMeta({ category, priceMnt, confirmedCount, capacity }: Course, t: Translate) {
  return dotted(
    categoryLabel(category, t),
    priceText(priceMnt, t),
    `${t('Бүртгэл')}: ${confirmedCount}${capacity === undefined ? '' : `/${capacity}`}`,
  );
}

/** The category and the status are matched in Mongolian, whatever the language. */
export const searchTexts = (course: Course) => [
  course.title,
  course.description,
  course.instructor,
  course.courseId,
  course.category && CATEGORY_LABELS[course.category],
  course.published ? 'нийтэлсэн' : 'нуусан',
  course.priceMnt,
];
