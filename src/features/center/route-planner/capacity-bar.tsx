import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { InfoRow } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';

import { loadGauge } from './route-figures';

interface CapacityBarProps {
  /** Undefined until it is known. */
  kg: number | undefined;
  capacityKg: number | undefined;
}

/** A route's weight against what the vehicle can carry. */
export function CapacityBar({ kg, capacityKg }: CapacityBarProps) {
  const t = useT();
  const { tone, fill, figure } = loadGauge(kg, capacityKg);

  return (
    <View>
      <InfoRow label={t('Ачаалал')} value={figure} color={TOKENS[tone]} />
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${fill}%`, backgroundColor: TOKENS[tone] }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: RADIUS.pill, backgroundColor: TOKENS.chipBg },
  fill: { height: 6, borderRadius: RADIUS.pill },
});
