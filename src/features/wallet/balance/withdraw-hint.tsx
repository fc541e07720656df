import { StyleSheet, Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { TYPE } from '@/design-system/theme';

import type { WithdrawObstacle } from './withdraw-rules';

/** Says why the withdraw button is disabled. */
export function WithdrawHint({ obstacle, accent }: { obstacle: WithdrawObstacle; accent: string }) {
  const t = useT();
  const { go } = useNav();

  if (obstacle.kind === 'unknown') return null;

  function message() {
    switch (obstacle.kind) {
      case 'profile':
        return t('Татахын тулд профайлаа гүйцээнэ үү.');
      case 'bank-account':
        return (
          <>
            {t('Татахын тулд')}{' '}
            <Text
              accessibilityRole="link"
              onPress={() => go('/profile/banks')}
              style={[styles.link, { color: accent }]}
            >
              {t('банкны данс')}
            </Text>{' '}
            {t('холбоно уу.')}
          </>
        );
      case 'no-balance':
        return t('Татах үлдэгдэл алга.');
      case 'below-threshold':
        return fmtMnt(obstacle.thresholdMnt) + t('-аас дээш үлдэгдэлтэй үед татах боломжтой.');
    }
  }

  return <Text style={styles.hint}>{message()}</Text>;
}

const styles = StyleSheet.create({
  hint: { ...TYPE.mutedXs, lineHeight: 18, textAlign: 'center' },
  link: { fontWeight: '600' },
});
