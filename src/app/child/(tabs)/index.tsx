export { ChildHomeScreen as default } from '@/features/school/pupil/child-home-screen';
