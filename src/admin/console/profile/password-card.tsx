import { StyleSheet, Text } from 'react-native';

import { ACard, AdminBtn, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconLock, InlineNote, useToast } from '@/design-system';
import { SP } from '@/design-system/theme';
import { PASSWORD_HINT } from '@/domain/credentials/password-rules';
import { usePasswordChange } from '@/domain/credentials/use-password-change';

import { PasswordInput } from './password-input';

export function PasswordCard({ email }: { email: string | undefined }) {
  const t = useT();
  const toast = useToast();
  const { bind, submit, busy, error } = usePasswordChange(email, () =>
    toast.success(t('Нууц үг шинэчлэгдлээ')),
  );

  return (
    <ACard role="form" aria-label={t('Нууц үг солих')} style={styles.card}>
      <HStack gap={SP.sm}>
        <IconLock size={16} />
        <Text accessibilityRole="header" style={TEXT.heading}>
          {t('Нууц үг солих')}
        </Text>
      </HStack>
      <PasswordInput placeholder={t('Одоогийн нууц үг')} {...bind('current')} />
      <PasswordInput placeholder={t('Шинэ нууц үг')} {...bind('next')} />
      <Text style={TEXT.hint}>{t(PASSWORD_HINT)}</Text>
      <PasswordInput placeholder={t('Шинэ нууц үг давтах')} {...bind('repeated')} />
      <InlineNote>{error}</InlineNote>
      <AdminBtn busy={busy} busyLabel={t('Шинэчилж байна…')} onPress={submit}>
        {t('Шинэчлэх')}
      </AdminBtn>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
});
