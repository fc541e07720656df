import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useLang, useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, Divider, HStack, IconCalendar, IconMapPin, StatusPill } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { categoryLabel, priceText } from '@/domain/courses/labels';
import type { Course } from '@/domain/courses/records';
import { seatsLeft } from '@/domain/courses/seats';

import { CourseCover } from '../course-cover';
import { courseWhenShort } from '../course-texts';
import { FactRow, leadFacts } from '../fact-row';
import { courseHref } from '../links';

interface CourseCardProps {
  course: Course;
  accent: Accent;
}

export const CourseCard = memo(function CourseCard({ course, accent }: CourseCardProps) {
  const t = useT();
  const { lang } = useLang();
  const { go } = useNav();

  return (
    <Card flush onPress={() => go(courseHref(course.courseId))}>
      <CourseCover uri={course.coverUrl} />
      <Text style={[styles.badge, { color: accent.fg, backgroundColor: accent.soft }]}>
        {categoryLabel(course.category, t)}
      </Text>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {course.title}
        </Text>
        <FactRow
          facts={[
            { icon: IconCalendar, text: courseWhenShort(course, lang), strong: true },
            { icon: IconMapPin, text: course.location },
          ]}
        />
        <FactRow facts={leadFacts(course)} />
        <Divider style={styles.rule} />
        <HStack justify="space-between">
          <Text style={styles.price}>{priceText(course.priceMnt, t)}</Text>
          <SeatsChip seats={seatsLeft(course)} />
        </HStack>
      </View>
    </Card>
  );
});

function SeatsChip({ seats }: { seats: number | undefined }) {
  const t = useT();
  if (seats === undefined) return null;
  if (seats === 0) return <StatusPill tone="red">{t('Дүүрсэн')}</StatusPill>;
  return <StatusPill tone="neutral">{`${seats} ${t('суудал', seats)}`}</StatusPill>;
}

const styles = StyleSheet.create({
  badge: {
    ...TYPE.tagXs,
    position: 'absolute',
    top: 10,
    left: 10,
    paddingVertical: SP.xs,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
  },
  texts: { gap: SP.sm, padding: 14 },
  title: font(15.5, '600', TOKENS.ink, { lineHeight: 21, letterSpacing: -0.2 }),
  rule: { marginVertical: 2 },
  price: font(16, '700'),
});
