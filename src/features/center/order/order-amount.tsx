import { StyleSheet, Text } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';
import { SPEND_ACCENT, TYPE } from '@/design-system/theme';

interface OrderAmountProps {
  amount: number | undefined;
  /** A haul's amount is income and exact; any other is a cost and an estimate. */
  haul: boolean;
  format?: (amount: number) => string;
}

/** The amount beside an order; nothing while it is unknown, or when it is 0. */
export function OrderAmount({ amount, haul, format = fmtMntTight }: OrderAmountProps) {
  if (!amount || amount < 0) return null;
  const sign = haul ? '+' : '~';
  return <Text style={[TYPE.strong, haul && styles.income]}>{sign + format(amount)}</Text>;
}

const styles = StyleSheet.create({
  income: { color: SPEND_ACCENT.fg },
});
