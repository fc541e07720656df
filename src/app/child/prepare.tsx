export { ChildPrepareScreen as default } from '@/features/school/pupil/prepare/child-prepare-screen';
