export { ChildHistoryScreen as default } from '@/features/school/pupil/history/child-history-screen';
