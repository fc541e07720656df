import { StyleSheet, Text, View } from 'react-native';

import { useOnline } from '@/core/connectivity';
import { useT } from '@/core/language/use-t';
import { IconWifiOff } from '@/design-system/icons';
import { TOKENS, TYPE } from '@/design-system/theme';

/** The red bar under a frame's header, there for as long as the device is offline. */
export function OfflineBanner() {
  const t = useT();
  if (useOnline()) return null;

  return (
    <View accessibilityRole="alert" style={styles.banner}>
      <IconWifiOff size={14} strokeWidth={2} color={TOKENS.onBrand} />
      <Text style={styles.text}>{t('Сүлжээгүй байна. Шинэ мэдээлэл ирэхгүй.')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: TOKENS.red,
  },
  text: { ...TYPE.mediumXs, color: TOKENS.onBrand, flexShrink: 1 },
});
