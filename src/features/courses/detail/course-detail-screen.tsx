import { StyleSheet, Text, View } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useRowsMoved } from '@/core/use-rows-moved';
import {
  EmptyState,
  IconCalendar,
  IconFileText,
  Loaded,
  LoaderScreen,
  RowGuard,
} from '@/design-system';
import { RADIUS, SP, TYPE } from '@/design-system/theme';
import { postCourseComment } from '@/domain/courses/calls';
import { countingBooking } from '@/domain/courses/counting-booking';
import { useCourse, useCourseComments, useMyBookings } from '@/domain/courses/queries';
import type { Course } from '@/domain/courses/records';
import { CommentForm } from '@/widgets/comments/comment-form';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';

import { CourseCover } from '../course-cover';
import { BookPanel } from './book-panel';
import { CommentCard } from './comment-card';
import { CourseContent } from './course-content';
import { CourseFacts } from './course-facts';

/** One course: what it is, booking it, its lessons once booked, and its comments. */
export function CourseDetailScreen({ courseId }: { courseId: string | undefined }) {
  const t = useT();
  const { back } = useNav();
  const { course, loading, error, retry } = useCourse(courseId);

  return (
    <Page title={t('Сургалт')} onBack={back}>
      {course ? (
        <CourseBody key={course.courseId} course={course} />
      ) : (
        <Loaded
          loading={loading}
          error={unlessDenied(error)}
          onRetry={retry}
          placeholder={<LoaderScreen />}
        >
          <EmptyState
            icon={IconCalendar}
            title={t('Сургалт олдсонгүй')}
            body={t('Энэ сургалт устсан эсвэл нийтлэгдээгүй байна.')}
          />
        </Loaded>
      )}
    </Page>
  );
}

/**
 * The comments are the rows. All else is the list's header, so a playing video is never unmounted.
 */
function CourseBody({ course }: { course: Course }) {
  const t = useT();
  const { user, claims } = useAuth();
  const { courseId } = course;
  const { comments, loading, error, retry } = useCourseComments(courseId);
  const moved = useRowsMoved(comments.map(({ commentId }) => commentId));

  return (
    <FrameList
      data={comments}
      keyExtractor={({ commentId }) => commentId}
      renderItem={({ item }) => (
        <RowGuard moved={moved}>
          <CommentCard
            courseId={courseId}
            comment={item}
            deletable={claims.admin || item.userUid === user?.uid}
          />
        </RowGuard>
      )}
      ListHeaderComponent={<CourseHead course={course} />}
      ListEmptyComponent={
        <Loaded loading={loading} error={error} onRetry={retry}>
          <EmptyState
            icon={IconFileText}
            title={t('Сэтгэгдэл алга')}
            body={t('Эхний сэтгэгдлийг үлдээгээрэй.')}
          />
        </Loaded>
      }
      contentStyle={styles.body}
    />
  );
}

function CourseHead({ course }: { course: Course }) {
  const t = useT();
  const { courseId } = course;
  const { bookings, ...read } = useMyBookings();
  const own = bookings.filter((booking) => booking.courseId === courseId);
  const status = countingBooking(own)?.status;

  return (
    <View style={styles.head}>
      <CourseCover uri={course.coverUrl} style={styles.cover} />
      <CourseFacts course={course} />
      <BookPanel course={course} status={status} read={read} />
      {status === 'confirmed' ? <CourseContent course={course} /> : null}
      <Text accessibilityRole="header" style={styles.heading}>
        {t('Сэтгэгдэл')}
      </Text>
      <CommentForm
        compact
        placeholder={t('Сэтгэгдэл бичих…')}
        sendLabel={t('Сэтгэгдэл үлдээх')}
        failureText="Сэтгэгдэл нэмэхэд алдаа гарлаа."
        onSend={(text) => postCourseComment({ courseId, text })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.md, padding: SP.xl },
  head: { gap: SP.lg },
  cover: { borderRadius: RADIUS.lg },
  heading: { ...TYPE.titleSm, marginTop: SP.sm },
});
