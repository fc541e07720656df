import { useMemo, useState } from 'react';

import { useEditor } from '@/admin/kit';
import { uploadCover } from '@/admin/kit/uploads/cover';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminDeleteCourse, adminUpsertCourse } from './calls';
import {
  BLANK_COURSE,
  draftOf,
  draftProblem,
  fieldsToSend,
  type WholeCourse,
} from './course-rules';
import { fetchLessonSources, useCourses, useLessonSources } from './queries';

/** Every course. The one with this id is whole, once its lessons' sources have been read. */
function useWholeCourses(openId: string | null) {
  const { list, fetch, idOf } = useCourses();
  const { rows: sources, confirmed, refresh } = useLessonSources(openId);
  const wholeId = confirmed ? openId : null;

  const rows = useMemo(
    () =>
      list.rows.map((course): WholeCourse =>
        course.courseId === wholeId ? { ...course, sources } : course,
      ),
    [list.rows, wholeId, sources],
  );

  async function fetchWhole(id: string): Promise<WholeCourse | null> {
    const course = await fetch(id);
    return course && id === wholeId ? { ...course, sources: await fetchLessonSources(id) } : course;
  }

  return { courses: { list: { ...list, rows }, fetch: fetchWhole, idOf }, reloadSources: refresh };
}

export function useCourseEditor() {
  const t = useT();
  const toast = useToast();
  const [openId, setOpenId] = useState<string | null>(null);
  const { courses, reloadSources } = useWholeCourses(openId);

  const editor = useEditor({
    ...courses,
    blank: BLANK_COURSE,
    valuesOf: draftOf,
    check: draftProblem,
    async save(draft, { id, upload }) {
      const cover = await uploadCover(draft.cover, `courses/${id}`, upload);
      return async (values) => {
        await adminUpsertCourse({ courseId: id, ...fieldsToSend(values, t), ...cover });
        toast.success(
          values.sourcesReady
            ? t('Сургалт хадгалагдлаа')
            : t('Сургалт хадгалагдлаа. Хичээлүүд хөндөгдөөгүй.'),
        );
      };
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

  return { ...editor, reloadSources };
}

export type CourseEditor = ReturnType<typeof useCourseEditor>;
