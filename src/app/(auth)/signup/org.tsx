import { SignupForm } from '@/features/auth/signup/signup-form';

export default function SignupOrgScreen() {
  return <SignupForm kind="org" />;
}
