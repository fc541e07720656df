import { DeleteDialog, EditorScreen, useMatches, useSearch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { CourseForm } from './course-form';
import { CourseRow } from './course-row';
import { searchTexts } from './course-rules';
import { useCourseEditor } from './use-course-editor';

/** The trainings, events, open positions and consultations that members book. */
export function CoursesAdmin() {
  const t = useT();
  const editor = useCourseEditor();
  const { switching, removal } = editor;
  const search = useSearch(t('Гарчиг, ангилал, ID-аар хайх…'));
  const courses = useMatches(editor.list.rows, search, searchTexts);

  return (
    <EditorScreen
      title={t('Сургалт')}
      subtitle={t('Сургалт, эвэнт, нээлттэй ажил, зөвлөх')}
      search={search}
      editor={editor}
      header={<CourseForm editor={editor} />}
      rows={courses}
      renderRow={(course) => (
        <CourseRow
          course={course}
          onSwitch={switching.run}
          onEdit={editor.edit}
          onDelete={removal.open}
        />
      )}
      empty={t('Сургалт алга. **+** дарж эхний сургалтаа оруулна уу.')}
      noMatch={t('Хайлтад тохирох сургалт алга.')}
    >
      <DeleteDialog
        {...removal.modal}
        title={t('Сургалт устгах уу?')}
        name={removal.row?.title}
        consequence={t('сургалтыг бүрмөсөн устгана. Зураг болон мэдээлэл устгагдана.')}
      />
    </EditorScreen>
  );
}
