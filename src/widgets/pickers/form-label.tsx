import { StyleSheet, Text } from 'react-native';

import { HStack } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';

/** The label above a section of a request form, with an optional hint at its right end. */
export function FormLabel({ children, hint }: { children: string; hint?: string }) {
  return (
    <HStack gap={10} align="baseline" justify="space-between" style={styles.row}>
      <Text style={styles.label}>{children}</Text>
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 8 },
  label: { ...TYPE.strong, flexShrink: 1, letterSpacing: -0.2 },
  hint: { ...TYPE.mutedSm, color: TOKENS.inkSubtle, flexShrink: 1 },
});
