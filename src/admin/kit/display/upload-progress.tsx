import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { RADIUS, TOKENS } from '@/design-system/theme';

import { TEXT } from '../text';

export function UploadProgress({ pct, label }: { pct: number; label?: string }) {
  const t = useT();
  const name = label ?? t('Хуулж байна…');
  const filled = Math.min(Math.max(pct, 0), 100);

  return (
    <View role="progressbar" aria-label={name} aria-valuenow={filled} style={styles.block}>
      <Text style={TEXT.label}>{`${name} ${pct}%`}</Text>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${filled}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  track: {
    height: 6,
    overflow: 'hidden',
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.chipBg,
  },
  fill: { height: '100%', backgroundColor: TOKENS.coral },
});
