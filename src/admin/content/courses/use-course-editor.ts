import { useState } from 'react';

import { useEditor } from '@/admin/kit';
import { uploadCover } from '@/admin/kit/uploads/cover';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminDeleteCourse, adminUpsertCourse } from './calls';
import { BLANK_COURSE, draftOf, draftProblem, fieldsToSend } from './course-rules';
import { useCourses } from './queries';

export function useCourseEditor() {
  const t = useT();
  const toast = useToast();
  const [openId, setOpenId] = useState<string | null>(null);
  const { reloadSources, ...courses } = useCourses(openId);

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
