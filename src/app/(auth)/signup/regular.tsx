import { SignupForm } from '@/features/auth/signup/signup-form';

export default function SignupRegularScreen() {
  return <SignupForm kind="regular" />;
}
