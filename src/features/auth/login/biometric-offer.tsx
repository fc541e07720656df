import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import {
  BottomSheet,
  IconBadge,
  IconShieldCheck,
  PrimaryButton,
  ScrollArea,
  SecondaryButton,
} from '@/design-system';
import { SP, TOKENS, TONES, TYPE } from '@/design-system/theme';

import type { PendingOffer } from './use-biometric-offer';

/** Asks whether to use biometrics for the next sign-in. */
export function BiometricOffer({ label, answer }: PendingOffer) {
  const t = useT();
  const title = `${t(label)}${t('-аар нэвтрэх үү?')}`;

  return (
    <BottomSheet label={title} onClose={() => answer(false)}>
      <ScrollArea contentContainerStyle={styles.content}>
        <IconBadge icon={IconShieldCheck} accent={TONES.brand} size={56} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>
          {t(
            'Дараагийн удаа и-мэйл, нууц үгээ бичихгүйгээр шууд нэвтэрнэ. Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.',
          )}
        </Text>
        <PrimaryButton accent={TOKENS.brand} onPress={() => answer(true)}>
          {t('Тийм, асаая')}
        </PrimaryButton>
        <SecondaryButton onPress={() => answer(false)}>{t('Одоохондоо болих')}</SecondaryButton>
      </ScrollArea>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SP.md, padding: SP.xxl },
  title: { ...TYPE.titleSm, textAlign: 'center' },
  text: { ...TYPE.proseLg, marginBottom: SP.sm, textAlign: 'center' },
});
