import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';

const STEPS = [1, 2] as const;

/** Which of the two steps of password recovery is open. */
export function StepBar({ active }: { active: (typeof STEPS)[number] }) {
  const t = useT();
  const position = `${t('Алхам')} ${active} / ${STEPS.length}`;
  const name = t(active === 1 ? 'И-мэйл хаяг' : 'Шинэ нууц үг');

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={`${position}: ${name}`}
      aria-valuemin={0}
      aria-valuemax={STEPS.length}
      aria-valuenow={active}
      style={styles.bar}
    >
      <HStack justify="space-between">
        <Text style={styles.position}>{position}</Text>
        <Text style={styles.name}>{name}</Text>
      </HStack>
      <HStack gap={6}>
        {STEPS.map((step) => (
          <View key={step} style={[styles.segment, step <= active && styles.reached]} />
        ))}
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: SP.sm, marginBottom: SP.xl },
  position: font(11, '700', TOKENS.brand, { letterSpacing: 0.6, textTransform: 'uppercase' }),
  name: font(12, '500', TOKENS.inkMuted),
  segment: {
    flex: 1,
    height: 4,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
  reached: { backgroundColor: TOKENS.brand },
});
