import { StyleSheet, Text, View } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';

import { schoolStyles } from './styles';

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
    <View style={[schoolStyles.row, !first && schoolStyles.divided]}>
      <Text numberOfLines={2} style={[schoolStyles.name, schoolStyles.fill]}>
        {name}
      </Text>
      <Text style={schoolStyles.detail}>{measure}</Text>
      <Text style={[schoolStyles.amount, styles.amount]}>{fmtMntTight(amountMnt)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { minWidth: 68 },
});
