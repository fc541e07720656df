import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconBadge, IconChevronRight, IconQr, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

/** The quick way to identify a household: by the QR code of its account. */
export function ScanCard() {
  const t = useT();
  const { go } = useNav();

  return (
    <Tap onPress={() => go('/ctr/walkin/scan')} style={styles.card}>
      <IconBadge icon={IconQr} size={44} color={TOKENS.onBrand} background={CTR_ACCENT.fg} />
      <View style={styles.column}>
        <Text style={TYPE.heading}>{t('Иргэний QR уншуулах')}</Text>
        <Text style={TYPE.caption}>{t('Хамгийн хурдан — дугаар бичих шаардлагагүй')}</Text>
      </View>
      <IconChevronRight size={18} color={CTR_ACCENT.fg} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    padding: 14,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: CTR_ACCENT.fg,
    backgroundColor: CTR_ACCENT.soft,
  },
  column: { flex: 1, gap: 2 },
});
