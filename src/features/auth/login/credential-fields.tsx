import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconLock, NoteBlock, TextLink } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { SP, TOKENS } from '@/design-system/theme';
import { EmailField } from '@/features/auth/fields';

import type { useLoginForm } from './use-login-form';

type CredentialFieldsProps = Pick<
  ReturnType<typeof useLoginForm>,
  'addressField' | 'passwordField'
>;

/** The address and password fields, with the "forgot password" link. */
export function CredentialFields({ addressField, passwordField }: CredentialFieldsProps) {
  const t = useT();
  const { go } = useNav();

  return (
    <>
      <NoteBlock tone="brand" icon={IconLock} style={styles.note}>
        {t(
          'Хувь хүн, байгууллага, дахивар нөөцийн цэг, сурагч, бүртгэгч — бүгд энэ нэг хуудсаар нэвтэрнэ.',
        )}
      </NoteBlock>
      <EmailField
        {...addressField}
        accent={TOKENS.brand}
        label={t('И-мэйл эсвэл нэвтрэх нэр')}
        placeholder={t('name@example.mn эсвэл bat.bold')}
      />
      <AuthField
        {...passwordField}
        password
        accent={TOKENS.brand}
        label={t('Нууц үг')}
        placeholder={t('Нууц үг')}
        leadingIcon={IconLock}
      />
      <TextLink
        label={t('Нууц үг мартсан уу?')}
        onPress={() => go('/forgot-password')}
        style={styles.forgot}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: SP.xl },
  forgot: { alignSelf: 'flex-end' },
});
