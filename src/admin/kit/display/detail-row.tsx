import { StyleSheet, Text } from 'react-native';

import { InfoRow } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';

import { TEXT } from '../text';

interface DetailRowProps {
  label: string;
  value: string | number;
  /** The colour of the value. */
  tone?: string;
  last?: boolean;
}

/** A label and its one-line value, as a row of an `ACard` with `pad` 0. */
export function DetailRow({ label, value, tone = TOKENS.ink, last }: DetailRowProps) {
  return (
    <InfoRow
      label={label}
      divider={!last}
      labelStyle={TEXT.label}
      style={styles.row}
      value={
        <Text numberOfLines={1} style={[styles.value, { color: tone }]}>
          {value}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 11, paddingHorizontal: 14, backgroundColor: TOKENS.card },
  value: { ...TYPE.mediumSm, flexShrink: 1, textAlign: 'right' },
});
