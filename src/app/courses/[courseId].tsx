import { useParam } from '@/core/navigation/use-param';
import { CourseDetailScreen } from '@/features/courses/detail/course-detail-screen';

export default function CoursePage() {
  return <CourseDetailScreen courseId={useParam('courseId')} />;
}
