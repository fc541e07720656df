export { CoursesScreen as default } from '@/features/courses/list/courses-screen';
