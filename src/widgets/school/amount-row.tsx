import { StyleSheet, Text, View } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';

import { schoolStyles } from './styles';

interface AmountRowProps {
  name: string;
  /** A quantity or a count, between the name and the amount. */
  measure?: string;
  /** A line under the name. */
  detail?: string;
  amountMnt: number;
  /** Leaves out the rule above. */
  first: boolean;
}

/** One line of a table of sums. */
export function AmountRow({ name, measure, detail, amountMnt, first }: AmountRowProps) {
  return (
    <View style={[schoolStyles.row, !first && schoolStyles.divided]}>
      <View style={schoolStyles.column}>
        <Text numberOfLines={2} style={schoolStyles.name}>
          {name}
        </Text>
        {detail ? (
          <Text numberOfLines={1} style={schoolStyles.detail}>
            {detail}
          </Text>
        ) : null}
      </View>
      {measure ? <Text style={schoolStyles.detail}>{measure}</Text> : null}
      <Text style={[schoolStyles.amount, styles.amount]}>{fmtMntTight(amountMnt)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { minWidth: 68 },
});
