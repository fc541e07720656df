import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack } from '@/design-system/display/layout';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme/tokens';

/** Puts the fixed country code before the input of a phone number. */
export function PhoneRow({ children }: { children: ReactNode }) {
  return (
    <HStack gap={SP.sm} align="stretch">
      <View style={styles.countryCode}>
        <Text style={styles.digits}>+976</Text>
      </View>
      <View style={styles.input}>{children}</View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  countryCode: {
    justifyContent: 'center',
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.chipBg,
  },
  digits: { ...TYPE.medium, color: TOKENS.inkMuted },
  input: { flex: 1 },
});
