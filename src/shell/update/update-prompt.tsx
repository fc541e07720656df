import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { appVersion } from '@/core/device/updates';
import { useT } from '@/core/language/use-t';
import { PrimaryButton } from '@/design-system/controls/buttons';
import { Tap } from '@/design-system/controls/tap';
import { IconArrowUp } from '@/design-system/icons';
import { ModalLayer } from '@/design-system/sheets/modal-layer';
import { RADIUS, TOKENS, TYPE, withAlpha } from '@/design-system/theme';

interface UpdatePromptProps {
  busy: boolean;
  onRestart: () => void;
  onLater: () => void;
}

/** The full-screen page that asks to restart with the downloaded update. */
export function UpdatePrompt({ busy, onRestart, onLater }: UpdatePromptProps) {
  const t = useT();

  return (
    <ModalLayer animation="slide" backdrop={TOKENS.bg} onClose={onLater}>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <View style={styles.message}>
          <View style={styles.circle}>
            <View style={[styles.ring, styles.outerRing]} />
            <View style={[styles.ring, styles.innerRing]} />
            <IconArrowUp size={40} color={TOKENS.brand} strokeWidth={2} />
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {t('Шинэчлэлт бэлэн боллоо')}
          </Text>
          <Text style={styles.body}>
            {t('Шинэчлэлт татагдаж дууслаа. Аппыг дахин ачаалснаар идэвхжинэ.')}
          </Text>
          <View style={styles.pill}>
            <Text style={styles.version}>v{appVersion()}</Text>
          </View>
        </View>
        <View style={styles.foot}>
          <PrimaryButton busy={busy} onPress={onRestart}>
            {t('Одоо шинэчлэх')}
          </PrimaryButton>
          <Tap hitSlop={10} onPress={onLater} style={styles.later}>
            <Text style={styles.laterLabel}>{t('Дараа')}</Text>
          </Tap>
        </View>
      </SafeAreaView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', padding: 24 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 116,
    height: 116,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.brandSoft,
  },
  ring: { position: 'absolute', borderWidth: 1, borderRadius: RADIUS.pill },
  outerRing: { width: 92, height: 92, borderColor: withAlpha(TOKENS.brand, 0.18) },
  innerRing: { width: 64, height: 64, borderColor: withAlpha(TOKENS.brand, 0.28) },
  title: { ...TYPE.kpi, marginTop: 24, textAlign: 'center' },
  body: { ...TYPE.mutedLg, maxWidth: 300, marginTop: 10, lineHeight: 21, textAlign: 'center' },
  pill: {
    marginTop: 20,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: RADIUS.pill,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  version: { ...TYPE.mutedXs, color: TOKENS.inkSubtle },
  foot: { width: '100%', maxWidth: 360, gap: 14 },
  later: { alignSelf: 'center' },
  laterLabel: { ...TYPE.mediumSm, color: TOKENS.inkMuted },
});
