import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { fmtMnt, groupDigits } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';
import { HStack } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import type { SettlementItem } from '@/domain/settlement/records';

interface SettlementLineProps {
  item: SettlementItem;
  /** Rendered at the left: the material's icon. */
  mark?: ReactNode;
  /** Cuts the name to this many lines. */
  nameLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** One line of a settlement as the server priced it: "12.5 кг × 1,200₮", and what that comes to. */
export function SettlementLine({ item, mark, nameLines, style }: SettlementLineProps) {
  const { materialName, variantLabel, quantity, unit, rateSnapshotMnt, lineTotalMnt } = item;
  return (
    <HStack gap={10} style={[styles.line, style]}>
      {mark}
      <View style={styles.texts}>
        <Text numberOfLines={nameLines} style={TYPE.mediumLg}>
          {materialName}
          {variantLabel ? <Text style={styles.size}>{` · ${variantLabel}`}</Text> : null}
        </Text>
        <Text style={TYPE.mutedXs}>
          {`${quantity} ${formatUnit(unit)} × ${groupDigits(rateSnapshotMnt)}₮`}
        </Text>
      </View>
      <Text style={styles.amount}>{fmtMnt(lineTotalMnt)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  size: { fontWeight: '400', color: TOKENS.inkMuted },
  amount: { ...TYPE.strong, fontVariant: ['tabular-nums'] },
});
