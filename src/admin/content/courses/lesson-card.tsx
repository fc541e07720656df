import { StyleSheet, Text, View } from 'react-native';

import {
  ACard,
  AdminBtn,
  AdminField,
  AdminInput,
  PickButton,
  pickFile,
  TEXT,
  UploadProgress,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconVideo, NumberDisc } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import type { WholeLesson } from './calls';
import { LessonHandouts } from './lesson-handouts';
import { lessonMeta } from './lesson-rules';
import type { LessonsState } from './use-lessons';

interface LessonProps {
  lesson: WholeLesson;
  state: LessonsState;
}

export function LessonCard({ lesson, index, state }: LessonProps & { index: number }) {
  const t = useT();
  const { id } = lesson;
  const expanded = state.expandedId === id;

  return (
    <ACard pad={10} role="group" aria-label={`${t('Хичээл')} ${index + 1}`} style={styles.card}>
      <View style={styles.head}>
        <HStack gap={SP.sm}>
          <NumberDisc color={TOKENS.coral} fill={TOKENS.coralSoft}>
            {index + 1}
          </NumberDisc>
          <View style={styles.title}>
            <AdminInput
              label={t('Хичээлийн гарчиг')}
              placeholder={t('Хичээлийн гарчиг')}
              value={lesson.title}
              onChangeText={(title) => state.patch(id, { title })}
            />
          </View>
          <AdminBtn
            tone="ghost"
            size="sm"
            label={expanded ? t('Хаах') : t('Нээх')}
            onPress={() => state.toggle(id)}
          >
            {expanded ? '▾' : '▸'}
          </AdminBtn>
        </HStack>
        <Text style={TEXT.meta}>{lessonMeta(lesson, t)}</Text>
      </View>

      {expanded ? (
        <>
          <AdminField label={t('Тайлбар (заавал биш)')}>
            <AdminInput
              multiline
              placeholder={t('Энэ хичээл юуг заана вэ?')}
              value={lesson.description ?? ''}
              onChangeText={(description) => state.patch(id, { description })}
            />
          </AdminField>
          <LessonVideo lesson={lesson} state={state} />
          <LessonHandouts
            handouts={lesson.materials}
            onChange={(materials) => state.patch(id, { materials })}
          />
          <HStack wrap gap={SP.sm}>
            <AdminBtn
              tone="ghost"
              size="sm"
              disabled={index === 0}
              onPress={() => state.move(id, -1)}
            >
              {t('Дээш')}
            </AdminBtn>
            <AdminBtn
              tone="ghost"
              size="sm"
              disabled={index === state.lessons.length - 1}
              onPress={() => state.move(id, 1)}
            >
              {t('Доош')}
            </AdminBtn>
            <AdminBtn tone="red" size="sm" onPress={() => state.remove(id)} style={styles.far}>
              {t('Хичээл устгах')}
            </AdminBtn>
          </HStack>
        </>
      ) : null}
    </ACard>
  );
}

function LessonVideo({ lesson: { id, videoUrl }, state }: LessonProps) {
  const t = useT();
  const percent = state.percentOf(id);
  const hint = videoUrl
    ? t('Видео хуулагдсан. Зөвхөн захиалга баталгаажсан сурагч үзнэ.')
    : t('MP4, MOV. Видео нь хаалттай — зөвхөн захиалга баталгаажсан сурагч үзнэ.');

  return (
    <AdminField label={t('Хичээлийн видео')} hint={hint}>
      <HStack wrap gap={SP.sm}>
        <PickButton
          size="sm"
          leadingIcon={IconVideo}
          disabled={state.busy}
          pick={() => pickFile('video', { name: 'lesson.mp4' })}
          onPick={(file) => state.uploadVideo(id, file)}
        >
          {videoUrl ? t('Видео солих') : t('Видео сонгох')}
        </PickButton>
        {videoUrl ? (
          <AdminBtn
            tone="red"
            size="sm"
            disabled={state.busy}
            onPress={() => state.patch(id, { videoUrl: '', videoPublicId: '' })}
          >
            {t('Видеог хасах')}
          </AdminBtn>
        ) : null}
      </HStack>
      {/* The form's own bar is at its foot, far out of sight. */}
      {percent === null ? null : <UploadProgress pct={percent} onGiveUp={state.giveUp} />}
    </AdminField>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  head: { gap: SP.xs },
  title: { flex: 1 },
  far: { marginLeft: 'auto' },
});
