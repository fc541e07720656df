export { OtpAdmin as default } from '@/admin/console/codes/otp-admin';
