import { StyleSheet, Text, View } from 'react-native';

import { openUrlQuietly } from '@/core/device/open-url';
import { byOrder } from '@/core/format/collator';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, IconCheck, NoteBlock, Picture, TextLink } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useCourseContent } from '@/domain/courses/queries';
import type { Course, Lesson, LessonSource } from '@/domain/courses/records';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';
import { VideoPlayer } from '@/widgets/media/video-player';

import { FactRow, leadFacts } from '../fact-row';

/** What a confirmed booking opens: the lessons with their videos and files, and the pictures. */
export function CourseContent({ course }: { course: Course }) {
  const t = useT();
  const { sources, error } = useCourseContent(course.courseId);
  const { imageUrls } = course;
  const lessons = [...course.lessons].sort(byOrder);

  if (lessons.length === 0 && imageUrls.length === 0) return <NothingYet course={course} />;

  return (
    <Card style={styles.card}>
      {lessons.length > 0 ? <Heading>{t('Хичээлүүд')}</Heading> : null}
      {error && sources.size === 0 ? <ReadFailedNote /> : null}
      {lessons.map((lesson, index) => (
        <LessonBlock
          key={lesson.id}
          lesson={lesson}
          number={index + 1}
          source={sources.get(lesson.id)}
        />
      ))}
      {imageUrls.length > 0 ? <Heading>{t('Зурагнууд')}</Heading> : null}
      {imageUrls.map((uri, index) => (
        <Picture key={index} uri={uri} style={styles.picture} />
      ))}
    </Card>
  );
}

function Heading({ children }: { children: string }) {
  return (
    <Text accessibilityRole="header" style={TYPE.headingLg}>
      {children}
    </Text>
  );
}

interface LessonBlockProps {
  lesson: Lesson;
  number: number;
  source: LessonSource | undefined;
}

function LessonBlock({ lesson, number, source }: LessonBlockProps) {
  const t = useT();
  const title = lesson.title || `${t('Хичээл')} ${number}`;

  return (
    <View style={styles.lesson}>
      <Text style={styles.title}>{`${number}. ${title}`}</Text>
      {lesson.description ? <Text style={TYPE.prose}>{lesson.description}</Text> : null}
      {source?.videoUrl ? <VideoPlayer src={source.videoUrl} title={title} /> : null}
      {source?.materials.map(({ name, url }, index) => (
        <TextLink
          key={index}
          label={`📄 ${name}`}
          color={TOKENS.blue}
          onPress={() => openUrlQuietly(url)}
        />
      ))}
    </View>
  );
}

function NothingYet({ course }: { course: Course }) {
  const t = useT();
  const { go } = useNav();

  return (
    <Card style={styles.card}>
      <NoteBlock tone="green" icon={IconCheck}>
        {t(
          'Та бүртгэгдсэн. Хичээл нэмэгдмэгц танд мэдэгдэл ирнэ — дахин шалгаж суух шаардлагагүй.',
        )}
      </NoteBlock>
      <FactRow wrap facts={leadFacts(course)} />
      <TextLink
        label={t('Асуух зүйл байвал тусламж авна уу')}
        color={TOKENS.coral}
        onPress={() => go('/help')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  lesson: { gap: SP.sm },
  title: { ...TYPE.strong, lineHeight: 20 },
  picture: {
    width: '100%',
    aspectRatio: 4 / 3,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.chipBg,
  },
});
