import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, AdminInput, TEXT } from '@/admin/kit';
import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { InlineNote, useToast } from '@/design-system';
import { SP } from '@/design-system/theme';
import { requestEmailChange } from '@/domain/credentials/change-password';
import { emailChangeMessage, SIGN_IN_AGAIN } from '@/domain/credentials/identity-messages';

import { PasswordInput } from './password-input';
import { emailChangeProblem } from './profile-rules';

interface EmailChangeProps {
  /** The address in the profile. */
  email: string | undefined;
  onClose: () => void;
}

/** Asks for a link to a new sign-in address. Nothing changes until that link is followed. */
export function EmailChange({ email, onClose }: EmailChangeProps) {
  const t = useT();
  const toast = useToast();
  const { user } = useAuth();
  const { values, bind } = useFields({ address: '', password: '' });

  async function requestLink() {
    const address = values.address.trim();
    const problem = emailChangeProblem(address, values.password, email);
    if (problem) throw new Error(problem);
    if (!user || !email) throw new Error(SIGN_IN_AGAIN);

    await requestEmailChange(user, values.password, address).catch((failure: unknown) => {
      throw new Error(emailChangeMessage(failure));
    });
    onClose();
    toast.success(t('Шинэ и-мэйл рүү баталгаажуулах холбоос илгээлээ'));
  }

  const changeEmail = useAction(requestLink, undefined, { hold: true });

  return (
    <View role="form" aria-label={t('И-мэйл солих')} style={styles.block}>
      <Text style={TEXT.prose}>{`${t('Одоогийн')}: ${email || '—'}`}</Text>
      <AdminInput
        placeholder={t('Шинэ и-мэйл хаяг')}
        autoCapitalize="none"
        keyboardType="email-address"
        {...bind('address')}
      />
      <PasswordInput placeholder={t('Одоогийн нууц үг')} {...bind('password')} />
      <InlineNote>{changeEmail.error}</InlineNote>
      <Text style={TEXT.hint}>
        {`${t(
          'Шинэ и-мэйл хаягт баталгаажуулах холбоос илгээгдэх ба холбоос дээр дарсны дараа и-мэйл солигдоно.',
        )} ${t('Дараа нь шинэ хаягаараа дахин нэвтэрнэ үү.')}`}
      </Text>
      <AdminBtn
        tone="coral"
        busy={changeEmail.busy}
        busyLabel={t('Илгээж байна…')}
        onPress={changeEmail.run}
      >
        {t('Баталгаажуулах холбоос илгээх')}
      </AdminBtn>
      <AdminBtn tone="ghost" onPress={onClose}>
        {t('Цуцлах')}
      </AdminBtn>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SP.sm },
});
