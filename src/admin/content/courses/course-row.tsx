import { memo } from 'react';

import { EditorRow, FlagSwitch, type RowHandlers } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconCalendar } from '@/design-system';
import type { Course } from '@/domain/courses/records';

import { courseMeta } from './course-rules';

export const CourseRow = memo(function CourseRow({
  course,
  onSwitch,
  onEdit,
  onDelete,
}: RowHandlers<Course> & { course: Course }) {
  const t = useT();

  return (
    <EditorRow
      icon={IconCalendar}
      imageUrl={course.coverUrl}
      title={course.title}
      meta={courseMeta(course, t)}
      onEdit={() => onEdit(course)}
      onDelete={() => onDelete(course)}
    >
      <FlagSwitch flag="published" on={course.published} onPress={() => onSwitch(course)} />
    </EditorRow>
  );
});
