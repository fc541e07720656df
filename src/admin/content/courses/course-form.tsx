import {
  AdminField,
  AdminInput,
  CoverField,
  EditorCard,
  FlagField,
  OptionChips,
} from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { TONES } from '@/design-system/theme';
import { CATEGORY_LABELS } from '@/domain/courses/labels';
import { COURSE_CATEGORIES } from '@/domain/courses/records';

import { GalleryField } from './gallery-field';
import { LessonEditor } from './lesson-editor';
import type { CourseEditor } from './use-course-editor';

const CATEGORIES = COURSE_CATEGORIES.map((value) => ({ value, label: CATEGORY_LABELS[value] }));

export function CourseForm({ editor }: { editor: CourseEditor }) {
  const t = useT();
  const { values, bind, set, stored } = editor;

  return (
    <EditorCard editor={editor} newTitle={t('Шинэ сургалт')} editTitle={t('Сургалт засах')}>
      <AdminField label={t('Ангилал')}>
        <OptionChips
          options={CATEGORIES}
          accent={TONES.coral}
          value={values.category}
          onChange={(category) => set({ category })}
        />
      </AdminField>
      <AdminField label={t('Эрэмбэ')}>
        <AdminInput inputMode="numeric" placeholder="0" {...bind('order', digitsOf)} />
      </AdminField>
      <AdminField label={t('Гарчиг')}>
        <AdminInput placeholder={t('Жишээ: Дахивар ангиллын сургалт')} {...bind('title')} />
      </AdminField>
      <AdminField label={t('Тайлбар (заавал биш)')}>
        <AdminInput
          multiline
          placeholder={t('Сургалтын дэлгэрэнгүй тайлбар')}
          {...bind('description')}
        />
      </AdminField>
      <AdminField label={t('Багш / зохион байгуулагч (заавал биш)')}>
        <AdminInput placeholder={t('Жишээ: Б. Болд')} {...bind('instructor')} />
      </AdminField>
      <AdminField label={t('Үргэлжлэх хугацаа (заавал биш)')}>
        <AdminInput placeholder={t('Жишээ: 2 цаг')} {...bind('durationLabel')} />
      </AdminField>
      <AdminField label={t('Үнэ (₮, үнэгүй бол 0)')}>
        <AdminInput inputMode="numeric" placeholder="0" {...bind('price', digitsOf)} />
      </AdminField>
      <AdminField label={t('Суудлын тоо (заавал биш)')}>
        <AdminInput
          inputMode="numeric"
          placeholder={t('хязгааргүй')}
          {...bind('capacity', digitsOf)}
        />
      </AdminField>
      <CoverField
        file={values.cover}
        storedUrl={stored?.coverUrl}
        onPick={(cover) => set({ cover })}
      />
      <LessonEditor editor={editor} />
      <GalleryField editor={editor} />
      <FlagField
        flag="published"
        on={values.published}
        onPress={() => set({ published: !values.published })}
      />
    </EditorCard>
  );
}
