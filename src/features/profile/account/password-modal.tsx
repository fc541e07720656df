import { useT } from '@/core/language/use-t';
import { IconLock, InlineNote, PrimaryButton, TextField } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { PASSWORD_HINT } from '@/domain/credentials/password-rules';
import { usePasswordChange } from '@/domain/credentials/use-password-change';
import { FormDialog } from '@/widgets/profile/form-dialog';

interface PasswordModalProps {
  /** The address that the account signs in with, a pupil's made-up one included. */
  email: string | undefined;
  accent: string;
  onClose: () => void;
  onDone: (newPassword: string) => void;
}

/** Changes the password of the signed-in account. */
export function PasswordModal({ email, accent, onClose, onDone }: PasswordModalProps) {
  const t = useT();
  const { bind, submit, busy, error } = usePasswordChange(email, onDone, onClose);

  return (
    <FormDialog icon={IconLock} title={t('Нууц үг солих')} accent={accent} onClose={onClose}>
      <PasswordField label={t('Одоогийн нууц үг')} {...bind('current')} />
      <PasswordField
        label={t('Шинэ нууц үг')}
        placeholder={t('Дор хаяж 8 тэмдэгт')}
        hint={t(PASSWORD_HINT)}
        {...bind('next')}
      />
      <PasswordField label={t('Шинэ нууц үг давтах')} {...bind('repeated')} />
      <InlineNote>{error}</InlineNote>
      <PrimaryButton
        size="md"
        accent={accent}
        busy={busy}
        busyLabel={t('Шинэчилж байна…')}
        onPress={submit}
      >
        {t('Шинэчлэх')}
      </PrimaryButton>
    </FormDialog>
  );
}

interface PasswordFieldProps {
  label: string;
  placeholder?: string;
  hint?: string;
  value: string;
  onChangeText: (text: string) => void;
}

function PasswordField({ label, placeholder = '••••••', hint, ...input }: PasswordFieldProps) {
  return (
    <LabelledField label={label}>
      <TextField
        secureTextEntry
        autoCapitalize="none"
        label={label}
        placeholder={placeholder}
        {...input}
      />
      <InlineNote tone="info">{hint}</InlineNote>
    </LabelledField>
  );
}
