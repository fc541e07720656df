import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AdminInput, TEXT } from '@/admin/kit';
import { fmtMnt } from '@/core/format/numbers';
import { digitsOf } from '@/core/format/phone';
import { formatUnit } from '@/core/format/units';
import { HStack } from '@/design-system';

/** "₮ 1,500/кг" */
export function UnitPrice({ amount, unit }: { amount: number; unit: string }) {
  return (
    <Text style={TEXT.amount}>
      {fmtMnt(amount)}
      <Text style={TEXT.label}>{`/${formatUnit(unit)}`}</Text>
    </Text>
  );
}

interface PriceInputProps extends ComponentProps<typeof AdminInput> {
  unit: string;
  onChangeText: (digits: string) => void;
}

/** A price being typed, between its sign and its unit. */
export function PriceInput({ unit, onChangeText, ...input }: PriceInputProps) {
  return (
    <HStack gap={6} style={styles.line}>
      <Text style={TEXT.label}>₮</Text>
      <AdminInput
        {...input}
        inputMode="numeric"
        onChangeText={(text) => onChangeText(digitsOf(text))}
        style={styles.input}
      />
      <Text style={TEXT.label}>{`/${formatUnit(unit)}`}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 1, flexShrink: 1 },
  input: { flex: 1, width: 'auto', minWidth: 0 },
});
