import { useT } from '@/core/language/use-t';
import { IconLock, IconMail } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { PASSWORD_HINT } from '@/domain/credentials/password-rules';

interface FieldProps {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  accent: string;
}

export function EmailField({
  label,
  placeholder = 'name@example.mn',
  ...field
}: FieldProps & { placeholder?: string }) {
  const t = useT();

  return (
    <AuthField
      {...field}
      latinOnly
      type="email"
      label={label ?? t('И-мэйл')}
      placeholder={placeholder}
      leadingIcon={IconMail}
    />
  );
}

/** A password that is being chosen, with the rules beneath it. */
export function NewPasswordField({ label, ...field }: FieldProps) {
  const t = useT();

  return (
    <AuthField
      {...field}
      password
      autoComplete="new-password"
      label={label ?? t('Нууц үг')}
      placeholder={t('Дор хаяж 8 тэмдэгт')}
      hint={t(PASSWORD_HINT)}
      leadingIcon={IconLock}
    />
  );
}
