import { StyleSheet, Text } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

interface DayHeaderProps {
  label: string;
  count: number;
  total?: number;
}

/** The heading of a day's orders, with their number and estimated value. */
export function DayHeader({ label, count, total = 0 }: DayHeaderProps) {
  const t = useT();
  const value = total > 0 ? ` · ~${fmtMntTight(total)}` : '';

  return (
    <HStack gap={SP.sm} style={styles.row}>
      <Text accessibilityRole="header" style={styles.label}>
        {label}
      </Text>
      <Text style={TYPE.caption}>{`${count} ${t('захиалга')}${value}`}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: SP.sm },
  label: { ...TYPE.strongSm, flex: 1 },
});
