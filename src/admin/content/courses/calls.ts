import { serverFunction } from '@/core/backend/server-function';
import type { CourseCategory, Lesson, LessonSource } from '@/domain/courses/records';

/** A lesson with its video and handouts, which the server stores separately, for learners only. */
export type WholeLesson = Omit<Lesson, 'order'> & LessonSource;

/** Creates the course under its id, or changes the fields named and keeps the others. */
export const adminUpsertCourse = serverFunction<{
  courseId: string;
  category?: CourseCategory;
  title: string;
  description?: string;
  instructor?: string;
  coverUrl?: string;
  coverPublicId?: string;
  priceMnt: number;
  capacity?: number;
  durationLabel?: string;
  order?: number;
  published: boolean;
  /** Replaces every stored lesson, in this order. */
  lessons?: WholeLesson[];
  imageUrls?: string[];
  imagePublicIds?: string[];
}>('adminUpsertCourse', 'save');

export const adminDeleteCourse = serverFunction<{ courseId: string }>('adminDeleteCourse');
