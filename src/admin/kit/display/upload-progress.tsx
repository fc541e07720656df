import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, TextLink } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';

import { TEXT } from '../text';

interface UploadProgressProps {
  pct: number;
  label?: string;
  /** Offers to give it up, where no form's "cancel" does that. */
  onGiveUp?: () => void;
}

export function UploadProgress({ pct, label, onGiveUp }: UploadProgressProps) {
  const t = useT();
  const name = label ?? t('Хуулж байна…');
  const filled = Math.min(Math.max(pct, 0), 100);

  return (
    <View style={styles.block}>
      <HStack justify="space-between">
        <Text style={TEXT.label}>{`${name} ${pct}%`}</Text>
        {onGiveUp ? <TextLink label={t('Болих')} onPress={onGiveUp} /> : null}
      </HStack>
      <View role="progressbar" aria-label={name} aria-valuenow={filled} style={styles.track}>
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
