import { StyleSheet, Text } from 'react-native';

import { HStack, NumberDisc } from '@/design-system';
import { CTR_ACCENT, font, SP } from '@/design-system/theme';

/** The heading of one of the planner's steps. */
export function StepLabel({ step, children }: { step: number; children: string }) {
  return (
    <HStack gap={SP.sm} style={styles.step}>
      <NumberDisc color={CTR_ACCENT.fg} fill={CTR_ACCENT.soft}>
        {step}
      </NumberDisc>
      <Text accessibilityRole="header" style={styles.label}>
        {children}
      </Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  step: { marginTop: SP.sm },
  label: font(14.5, '700'),
});
