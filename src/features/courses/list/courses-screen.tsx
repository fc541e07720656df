import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  EmptyState,
  HStack,
  IconCalendar,
  IconReceipt,
  Loaded,
  Loader,
  SectionHeader,
  SelectField,
  ToolbarLink,
} from '@/design-system';
import { roleAccent, SP, TOKENS, useChromeRole, useRoleAccent } from '@/design-system/theme';
import { categoryLabel } from '@/domain/courses/labels';
import { useCourses } from '@/domain/courses/queries';
import { COURSE_CATEGORIES, type CourseCategory } from '@/domain/courses/records';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';

import { BOOKINGS_PATH } from '../links';
import { CourseCard } from './course-card';

/** The published courses, events, job openings and consultants. */
export function CoursesScreen() {
  const t = useT();
  const { back } = useNav();
  const accent = useRoleAccent();
  const { courses, loading, error, retry } = useCourses();
  const [category, setCategory] = useState<CourseCategory | null>(null);

  const header = (
    <>
      <HStack gap={10}>
        <SelectField
          title={t('Төрлөөр шүүх')}
          emptyLabel={t('Бүх төрөл')}
          clearLabel={t('Бүх төрөл')}
          options={COURSE_CATEGORIES.map((id) => ({ id, label: categoryLabel(id, t) }))}
          value={category}
          onChange={setCategory}
          accent={accent.fg}
          style={styles.picker}
        />
        <BookingsLink />
      </HStack>
      <SectionHeader style={styles.section}>{t('Сургалт, эвэнт')}</SectionHeader>
    </>
  );

  return (
    <Page title={t('Сургалт')} onBack={back}>
      <FrameList
        data={category ? courses.filter((course) => course.category === category) : courses}
        keyExtractor={({ courseId }) => courseId}
        renderItem={({ item }) => <CourseCard course={item} accent={accent} />}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <Loaded
            loading={loading}
            error={error}
            onRetry={retry}
            placeholder={<Loader style={styles.loader} />}
          >
            <EmptyState
              icon={IconCalendar}
              title={t('Сургалт алга')}
              body={t('Шинэ сургалт, эвэнт удахгүй нэмэгдэнэ.')}
            />
          </Loaded>
        }
        contentStyle={styles.body}
      />
    </Page>
  );
}

function BookingsLink() {
  const t = useT();
  const { go } = useNav();
  const role = useChromeRole();
  const color = role ? roleAccent(role).fg : TOKENS.ink;

  return (
    <ToolbarLink
      snug
      label={t('Миний бүртгэл')}
      icon={<IconReceipt size={17} color={color} />}
      accent={color}
      onPress={() => go(BOOKINGS_PATH)}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: SP.xl },
  picker: { flex: 1 },
  section: { paddingHorizontal: 0, paddingBottom: 0 },
  loader: { paddingVertical: 40 },
});
