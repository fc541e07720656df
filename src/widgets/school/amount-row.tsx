import { StyleSheet, Text, View } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';

import { schoolStyles as shared } from './styles';

interface AmountRowProps {
  name: string;
  /** A quantity or a count, between the name and the amount. */
  measure: string;
  amountMnt: number;
  first: boolean;
}

/** One line of a table of sums. */
export function AmountRow({ name, measure, amountMnt, first }: AmountRowProps) {
  return (
    <View style={[shared.row, !first && shared.divided]}>
      <Text numberOfLines={2} style={[shared.name, shared.fill]}>
        {name}
      </Text>
      <Text style={shared.detail}>{measure}</Text>
      <Text style={[shared.amount, styles.amount]}>{fmtMntTight(amountMnt)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { minWidth: 68 },
});
