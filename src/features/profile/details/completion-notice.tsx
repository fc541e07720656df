import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useParam } from '@/core/navigation/use-param';
import { PrimaryButton } from '@/design-system';
import { RADIUS, SP, TYPE, type Accent } from '@/design-system/theme';
import { useProfileCompleteness } from '@/domain/account/use-profile-completeness';

/** Leads back to the screen that sent the user here to complete the profile, once it is complete. */
export function CompletionNotice({ accent }: { accent: Accent }) {
  const t = useT();
  const { back } = useNav();
  const isDetour = useParam('complete') === '1';
  const { complete } = useProfileCompleteness();

  if (!isDetour || !complete) return null;
  return (
    <View style={[styles.notice, { backgroundColor: accent.soft }]}>
      <Text style={[TYPE.heading, { color: accent.fg }]}>{t('Профайл бүрэн боллоо')}</Text>
      <Text style={TYPE.bodySm}>{t('Та одоо үргэлжлүүлэх боломжтой боллоо.')}</Text>
      <PrimaryButton size="md" accent={accent.fg} onPress={back} style={styles.button}>
        {t('Үргэлжлүүлэх')}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: SP.xs, padding: SP.lg, borderRadius: RADIUS.lg },
  button: { marginTop: SP.sm },
});
