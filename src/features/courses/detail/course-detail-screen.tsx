import { StyleSheet, Text, View } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { EmptyState, IconCalendar, IconFileText, Loader, LoaderScreen } from '@/design-system';
import { RADIUS, SP, TYPE } from '@/design-system/theme';
import { postCourseComment } from '@/domain/courses/calls';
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
  const { course, loading } = useCourse(courseId);

  return (
    <Page title={t('Сургалт')} onBack={back}>
      {loading ? <LoaderScreen /> : null}
      {course ? <CourseBody key={course.courseId} course={course} /> : null}
      {loading || course ? null : (
        <EmptyState
          icon={IconCalendar}
          title={t('Сургалт олдсонгүй')}
          body={t('Энэ сургалт устсан эсвэл нийтлэгдээгүй байна.')}
        />
      )}
    </Page>
  );
}

/** The comments are the rows. All else is the list's head, so a lesson plays on out of view. */
function CourseBody({ course }: { course: Course }) {
  const t = useT();
  const { user, claims } = useAuth();
  const { courseId } = course;
  const { comments, loading } = useCourseComments(courseId);

  return (
    <FrameList
      data={comments}
      keyExtractor={({ commentId }) => commentId}
      renderItem={({ item }) => (
        <CommentCard
          courseId={courseId}
          comment={item}
          deletable={claims.admin || item.userUid === user?.uid}
        />
      )}
      ListHeaderComponent={<CourseHead course={course} />}
      ListEmptyComponent={
        loading ? (
          <Loader />
        ) : (
          <EmptyState
            icon={IconFileText}
            title={t('Сэтгэгдэл алга')}
            body={t('Эхний сэтгэгдлийг үлдээгээрэй.')}
          />
        )
      }
      contentStyle={styles.body}
    />
  );
}

function CourseHead({ course }: { course: Course }) {
  const t = useT();
  const { courseId } = course;
  const { bookings } = useMyBookings();
  // An account may have booked a course several times; the newest booking counts.
  const status = bookings.find((booking) => booking.courseId === courseId)?.status;

  return (
    <View style={styles.head}>
      <CourseCover uri={course.coverUrl} style={styles.cover} />
      <CourseFacts course={course} />
      <BookPanel course={course} status={status} />
      {status === 'confirmed' ? <CourseContent course={course} /> : null}
      <Text accessibilityRole="header" style={styles.heading}>
        {t('Сэтгэгдэл')}
      </Text>
      <CommentForm
        compact
        placeholder={t('Сэтгэгдэл бичих…')}
        sendLabel={t('Сэтгэгдэл үлдээх')}
        failureText={t('Сэтгэгдэл нэмэхэд алдаа гарлаа.')}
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
