import { SignupForm } from '@/features/auth/signup/signup-form';

export default function SignupCenterScreen() {
  return <SignupForm kind="center" />;
}
