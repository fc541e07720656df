export { CollectorSessionScreen as default } from '@/features/school/collector/sessions/collector-session-screen';
