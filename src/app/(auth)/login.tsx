import { useParam } from '@/core/navigation/use-param';
import { LoginForm } from '@/features/auth/login/login-form';

export default function LoginScreen() {
  return <LoginForm expectedType={useParam('type')} />;
}
