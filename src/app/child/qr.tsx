export { ChildQrScreen as default } from '@/features/school/pupil/child-qr-screen';
