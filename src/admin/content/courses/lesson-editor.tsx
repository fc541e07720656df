import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, AdminField, EmptyNote, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { ErrorNote, HStack, IconPlus, IconUpload, RowGuard } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { LessonCard } from './lesson-card';
import type { CourseEditor } from './use-course-editor';
import { useLessons } from './use-lessons';

/** The lessons of the course form. Nothing but a video reaches a server before the form is saved. */
export function LessonEditor({ editor }: { editor: CourseEditor }) {
  const t = useT();
  const state = useLessons(editor);
  const { lessons } = state;
  const moved = useRowsMoved(lessons.map(({ id }) => id));

  return (
    <AdminField label={t('Хичээлүүд')}>
      <View style={styles.column}>
        <HStack wrap gap={SP.sm} justify="space-between">
          <Text style={TEXT.labelStrong}>
            {lessons.length > 0
              ? `${t('Хичээлүүд')}: ${lessons.length}`
              : t('Хичээл нэмээгүй байна')}
          </Text>
          <AdminBtn tone="ghost" size="sm" leadingIcon={IconPlus} onPress={state.addLesson}>
            {t('Хичээл нэмэх')}
          </AdminBtn>
        </HStack>
        {state.sourcesReady ? null : (
          <>
            <ErrorNote>
              {t(
                'Хичээлийн видео, материалыг уншиж чадсангүй. Одоо хадгалбал хөтөлбөр хөндөгдөхгүй (зориуд илгээхгүй). Дахин уншаад засна уу.',
              )}
            </ErrorNote>
            <AdminBtn tone="ghost" size="sm" onPress={state.reloadSources}>
              {t('Дахин унших')}
            </AdminBtn>
          </>
        )}
        {lessons.map((lesson, index) => (
          <RowGuard key={lesson.id} moved={moved}>
            <LessonCard lesson={lesson} index={index} state={state} />
          </RowGuard>
        ))}
        {lessons.length === 0 ? (
          <View style={styles.empty}>
            <EmptyNote icon={IconUpload}>
              {t('«Хичээл нэмэх» дарж дугаартай хичээл үүсгээд видеогоо хуулна уу.')}
            </EmptyNote>
          </View>
        ) : null}
      </View>
    </AdminField>
  );
}

const styles = StyleSheet.create({
  column: { gap: SP.sm },
  empty: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: TOKENS.hairlineStrong,
    borderRadius: RADIUS.md,
  },
});
