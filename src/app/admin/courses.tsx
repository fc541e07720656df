export { CoursesAdmin as default } from '@/admin/content/courses/courses-admin';
