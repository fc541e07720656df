export { SignupChooser as default } from '@/features/auth/landing/signup-chooser';
