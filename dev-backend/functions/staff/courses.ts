/*
 * Lets staff write and delete courses. Saving a course stores its own fields first and then, if
 * lessons were sent, swaps the whole set of them.
 */
import type * as calls from '@/admin/content/courses/calls';

import { deleteMediaFolder } from '../../engine/files';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { courses, lessonSources } from '../courses';
import { staffFunction } from './staff-function';

/** Keeps what anyone may read in the course, and what only learners may in its `content`. */
function replaceLessons(courseId: string, sent: calls.WholeLesson[]): void {
  // The old sources go first, so a lesson dropped from the list leaves none behind.
  const sources = lessonSources(courseId);
  for (const { id } of sources.all()) sources.delete(id);

  // The order is the place in the list, whatever the lesson itself says: the third gets 2.
  const lessons = sent.map(({ videoUrl, videoPublicId, materials, ...lesson }, order) => {
    sources.set(lesson.id, { videoUrl, videoPublicId, materials });
    return { ...lesson, order };
  });
  courses.update(courseId, { lessons });
}

export const courseEditorFunctions: Handlers<typeof calls> = {
  adminUpsertCourse: staffFunction(({ courseId, lessons, ...fields }) => {
    if (!fields.title) refuse('invalid-argument', 'Гарчиг оруулна уу.');
    if (courses.get(courseId)) courses.update(courseId, fields);
    else courses.set(courseId, { confirmedCount: 0, imageUrls: [], lessons: [], ...fields });
    // Needs the course to be stored already. Leaving `lessons` out keeps the present ones, while
    // an empty list removes them all.
    if (lessons) replaceLessons(courseId, lessons);
  }),

  adminDeleteCourse: staffFunction(({ courseId }) => {
    courses.require(courseId, 'Сургалт олдсонгүй.');
    courses.deleteTree(courseId);
    deleteMediaFolder(`courses/${courseId}`);
  }),
};
