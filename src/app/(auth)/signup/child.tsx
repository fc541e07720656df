export { ChildSignupForm as default } from '@/features/auth/signup/child-signup-form';
