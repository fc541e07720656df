export { MyQrScreen as default } from '@/features/profile/my-qr-screen';
