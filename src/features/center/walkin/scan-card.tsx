import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconBadge, IconChevronRight, IconQr, LinkCard } from '@/design-system';
import { CTR_ACCENT, TOKENS, TYPE } from '@/design-system/theme';

/** The quick way to identify a household: by the QR code of its account. */
export function ScanCard() {
  const t = useT();
  const { go } = useNav();

  return (
    <LinkCard
      title={t('Иргэний QR уншуулах')}
      sub={t('Хамгийн хурдан — дугаар бичих шаардлагагүй')}
      onPress={() => go('/ctr/walkin/scan')}
      leading={
        <IconBadge icon={IconQr} size={44} color={TOKENS.onBrand} background={CTR_ACCENT.fg} />
      }
      trailing={<IconChevronRight size={18} color={CTR_ACCENT.fg} />}
      titleStyle={TYPE.heading}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 0.5, borderColor: CTR_ACCENT.fg, backgroundColor: CTR_ACCENT.soft },
});
