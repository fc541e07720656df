import { useState } from 'react';

import { useEditor } from '@/admin/kit';
import { uploadCover } from '@/admin/kit/uploads/cover';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminDeleteCourse, adminUpsertCourse } from './calls';
import { BLANK_COURSE, draftOf, draftProblem, fieldsToSend } from './course-rules';
import { fetchLessonSources, useCourses, useLessonSources } from './queries';

export function useCourseEditor() {
  const t = useT();
  const toast = useToast();

  /** The stored course in the form, which also follows its lessons' sources. */
  const [openId, setOpenId] = useState<string | null>(null);
  const sources = useLessonSources(openId);

  const editor = useEditor({
    ...useCourses(),
    blank: BLANK_COURSE,
    valuesOf: (course) =>
      draftOf(course, course.courseId === openId && sources.confirmed ? sources.rows : undefined),
    check: draftProblem,
    async save(draft, { id, base, upload, write }) {
      const cover = await uploadCover(draft.cover, `courses/${id}`, upload);
      const changesLessons = draft.sourcesReady && draft.lessons !== base.lessons;
      await write(
        (values) => adminUpsertCourse({ courseId: id, ...fieldsToSend(values, t), ...cover }),
        async (course) =>
          draftOf(course, changesLessons ? await fetchLessonSources(id) : undefined),
      );
      toast.success(
        changesLessons || draft.lessons.length === 0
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

  const storedId = editor.form && !editor.form.isNew ? editor.form.id : null;
  if (storedId !== openId) setOpenId(storedId);

  return { ...editor, reloadSources: sources.refresh };
}

export type CourseEditor = ReturnType<typeof useCourseEditor>;
