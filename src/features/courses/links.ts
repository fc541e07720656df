import { href } from '@/core/outside-text';

export const BOOKINGS_PATH = '/bookings';

export const courseHref = (courseId: string) => href('/courses/[courseId]', { courseId });
