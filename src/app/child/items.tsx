export { ChildItemsScreen as default } from '@/features/school/pupil/child-items-screen';
