import { StyleSheet, Text, View } from 'react-native';

import { useLang, useT } from '@/core/language/use-t';
import {
  Divider,
  HStack,
  IconCalendar,
  IconFileText,
  IconMapPin,
  StatusPill,
  type IconComponent,
} from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { categoryLabel } from '@/domain/courses/labels';
import type { Course } from '@/domain/courses/records';

import { courseWhen } from '../course-texts';
import { FactRow, leadFacts } from '../fact-row';

/** What a course is, when and where it is held, and who leads it. */
export function CourseFacts({ course }: { course: Course }) {
  const t = useT();
  const { lang } = useLang();
  const { location, description, lessons } = course;
  const when = courseWhen(course, lang);
  const lessonCount = lessons.length > 0 ? `${lessons.length} ${t('хичээл')}` : undefined;

  return (
    <View style={styles.facts}>
      <StatusPill tone="coral">{categoryLabel(course.category, t)}</StatusPill>
      <Text accessibilityRole="header" style={TYPE.titleLg}>
        {course.title}
      </Text>
      {when || location ? (
        <View style={styles.box}>
          {when ? <BoxRow icon={IconCalendar} label={t('Хэзээ')} value={when} /> : null}
          {when && location ? <Divider /> : null}
          {location ? <BoxRow icon={IconMapPin} label={t('Хаана')} value={location} /> : null}
        </View>
      ) : null}
      <FactRow wrap facts={[...leadFacts(course), { icon: IconFileText, text: lessonCount }]} />
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
  );
}

function BoxRow({
  icon: Glyph,
  label,
  value,
}: {
  icon: IconComponent;
  label: string;
  value: string;
}) {
  return (
    <HStack gap={SP.md} style={styles.row}>
      <Glyph size={18} color={TOKENS.coral} />
      <View style={styles.rowTexts}>
        <Text style={TYPE.caption}>{label}</Text>
        <Text style={TYPE.strong}>{value}</Text>
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 10 },
  box: { paddingHorizontal: 14, borderRadius: RADIUS.md, backgroundColor: TOKENS.coralSoft },
  row: { paddingVertical: 10 },
  rowTexts: { flex: 1, gap: 1 },
  description: { ...TYPE.plain, lineHeight: 21 },
});
