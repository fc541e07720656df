import { StyleSheet, Text, View } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill } from '@/design-system';
import { linesLabel } from '@/domain/school/labels';
import type { ChildHandin } from '@/domain/school/records';

import { schoolStyles } from './styles';

interface HandinSummaryProps {
  handin: ChildHandin;
  title: string;
  when: string;
}

/** The left column of a hand-in's row: whose or where, what, and when. */
export function HandinSummary({ handin, title, when }: HandinSummaryProps) {
  const t = useT();
  return (
    <View style={schoolStyles.column}>
      <HStack gap={6}>
        <Text numberOfLines={1} style={[schoolStyles.name, schoolStyles.shrink]}>
          {title}
        </Text>
        {handin.status === 'voided' ? <StatusPill tone="red">{t('Хүчингүй')}</StatusPill> : null}
      </HStack>
      <Text numberOfLines={2} style={schoolStyles.detail}>
        {linesLabel(handin.lines)}
      </Text>
      <Text style={schoolStyles.faint}>{when}</Text>
    </View>
  );
}

/** The cash of a hand-in, struck through once it is voided. */
export function HandinAmount({
  handin,
  voidedColor,
}: {
  handin: ChildHandin;
  voidedColor: string;
}) {
  const voided = handin.status === 'voided';
  return (
    <Text style={[schoolStyles.amount, voided && [styles.struck, { color: voidedColor }]]}>
      {fmtMntTight(handin.totalAmountMnt)}
    </Text>
  );
}

const styles = StyleSheet.create({
  struck: { textDecorationLine: 'line-through' },
});
