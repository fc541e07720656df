import { useState } from 'react';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { IconLock, InlineNote, PrimaryButton, TextField } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { changePassword } from '@/domain/credentials/change-password';
import { checkPassword, PASSWORD_HINT } from '@/domain/credentials/password-rules';

import { FormDialog } from '../form-dialog';
import { passwordChangeMessage, SIGN_IN_AGAIN } from './messages';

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
  const { user } = useAuth();
  const [current, setCurrent] = useState('');
  const [next, setNext] = useState('');
  const [repeated, setRepeated] = useState('');

  const submit = useAction(async () => {
    const brokenRule = checkPassword(next).error;
    if (brokenRule) throw new Error(brokenRule);
    if (repeated !== next) throw new Error('Шинэ нууц үг таарахгүй байна.');
    if (!user || !email) throw new Error(SIGN_IN_AGAIN);

    await changePassword(user, { email, password: current }, next).catch((failure: unknown) => {
      throw new Error(passwordChangeMessage(failure));
    });
    onDone(next);
  });

  return (
    <FormDialog icon={IconLock} title={t('Нууц үг солих')} accent={accent} onClose={onClose}>
      <PasswordField label={t('Одоогийн нууц үг')} value={current} onChange={setCurrent} />
      <PasswordField
        label={t('Шинэ нууц үг')}
        placeholder={t('Дор хаяж 8 тэмдэгт')}
        hint={t(PASSWORD_HINT)}
        value={next}
        onChange={setNext}
      />
      <PasswordField label={t('Шинэ нууц үг давтах')} value={repeated} onChange={setRepeated} />
      <InlineNote>{submit.error ? t(submit.error) : null}</InlineNote>
      <PrimaryButton size="md" accent={accent} disabled={submit.busy} onPress={submit.run}>
        {submit.busy ? t('Шинэчилж байна…') : t('Шинэчлэх')}
      </PrimaryButton>
    </FormDialog>
  );
}

interface PasswordFieldProps {
  label: string;
  placeholder?: string;
  hint?: string;
  value: string;
  onChange: (text: string) => void;
}

function PasswordField({
  label,
  placeholder = '••••••',
  hint,
  value,
  onChange,
}: PasswordFieldProps) {
  return (
    <LabelledField label={label}>
      <TextField
        secureTextEntry
        autoCapitalize="none"
        label={label}
        placeholder={placeholder}
        value={value}
        onChangeText={onChange}
      />
      <InlineNote tone="info">{hint}</InlineNote>
    </LabelledField>
  );
}
