import { useEditor, type Editor } from '@/admin/kit';
import { uploadCover } from '@/admin/kit/uploads/cover';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import type { Course } from '@/domain/courses/records';

import { adminDeleteCourse, adminUpsertCourse } from './calls';
import {
  BLANK_COURSE,
  draftOf,
  draftProblem,
  fieldsToSend,
  type CourseDraft,
} from './course-rules';
import { useCourses } from './queries';

export type CourseEditor = Editor<Course, CourseDraft>;

export function useCourseEditor() {
  const t = useT();
  const toast = useToast();

  return useEditor({
    ...useCourses(),
    blank: BLANK_COURSE,
    valuesOf: draftOf,
    check: draftProblem,
    async save(draft, { id, upload, write }) {
      const cover = await uploadCover(draft.cover, `courses/${id}`, upload);
      await write((values) =>
        adminUpsertCourse({ courseId: id, ...fieldsToSend(values, t), ...cover }),
      );
      toast.success(
        draft.sourcesReady
          ? t('Сургалт хадгалагдлаа')
          : t('Сургалт хадгалагдлаа. Хичээлүүд хөндөгдөөгүй.'),
      );
    },
    switching: {
      isOn: ({ published }) => published,
      act: ({ courseId, category, title, priceMnt, order }, published) =>
        adminUpsertCourse({ courseId, category, title, priceMnt, order, published }),
      done: t('Сургалт хадгалагдлаа'),
    },
    removal: {
      act: ({ courseId }) => adminDeleteCourse({ courseId }),
      done: t('Сургалт устгагдлаа'),
    },
  });
}
