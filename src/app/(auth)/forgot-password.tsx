export { ForgotPasswordForm as default } from '@/features/auth/recovery/forgot-password-form';
