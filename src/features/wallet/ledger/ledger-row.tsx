import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { dotted } from '@/core/format/join';
import {
  IconArrowDown,
  IconArrowUp,
  IconBadge,
  IconChevronRight,
  IconReceipt,
  Tap,
} from '@/design-system';
import { SP, TOKENS, TONES, TYPE } from '@/design-system/theme';

const NO_BREAK_SPACE = '\u00A0';
const MUTED = { fg: TOKENS.inkMuted, soft: TOKENS.bg };

const MARKS = {
  credit: { icon: IconArrowDown, accent: TONES.green },
  debit: { icon: IconArrowUp, accent: MUTED },
  receipt: { icon: IconReceipt, accent: MUTED },
};

interface LedgerRowProps {
  mark: keyof typeof MARKS;
  title: string;
  /** Joined into the second line; empty ones are left out. */
  details?: readonly (string | undefined)[];
  /** Ends the second line, in one piece unless a larger system font would not fit it. */
  date?: string;
  onPress?: () => void;
  chevron?: boolean;
  /** The right column: the amount, and whatever stands under it. */
  children: ReactNode;
}

/** One entry in a list of transactions, points or payouts. */
export function LedgerRow({
  mark,
  title,
  details = [],
  date,
  onPress,
  chevron,
  children,
}: LedgerRowProps) {
  const space = useWindowDimensions().fontScale > 1 ? ' ' : NO_BREAK_SPACE;
  const secondLine = dotted(...details, date?.replaceAll(' ', space));
  const Row = onPress ? Tap : View;
  return (
    <Row onPress={onPress} testID="ledger-row" style={styles.row}>
      <IconBadge {...MARKS[mark]} size={36} iconSize={16} />
      <View style={styles.texts}>
        <Text style={TYPE.mediumLg}>{title}</Text>
        <Text style={TYPE.caption}>{secondLine}</Text>
      </View>
      <View style={styles.amount}>{children}</View>
      {chevron ? (
        <View style={styles.chevron}>
          <IconChevronRight size={15} color={TOKENS.inkSubtle} />
        </View>
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SP.md, padding: 14 },
  texts: { flex: 1, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2 },
  chevron: { marginHorizontal: -6 },
});
