import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconArrowDown, IconArrowUp, IconBadge, Tap } from '@/design-system';
import { font, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';

const OUTGOING = { fg: TOKENS.inkMuted, soft: TOKENS.bg };

interface LedgerRowProps {
  debit: boolean;
  title: string;
  /** Joined into the second line; empty ones are left out. */
  details: readonly (string | undefined)[];
  /** The first row of a list has no line above it. */
  first: boolean;
  onPress?: () => void;
  /** The right column: the signed amount, and whatever stands under it. */
  children: ReactNode;
}

/** One entry of a money or points ledger. */
export function LedgerRow({ debit, title, details, first, onPress, children }: LedgerRowProps) {
  const Row = onPress ? Tap : View;
  return (
    <Row onPress={onPress} style={[styles.row, !first && styles.divided]}>
      <IconBadge
        icon={debit ? IconArrowUp : IconArrowDown}
        accent={debit ? OUTGOING : TONES.green}
        size={36}
        iconSize={16}
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={TYPE.caption}>{details.filter(Boolean).join(' · ')}</Text>
      </View>
      <View style={styles.amount}>{children}</View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SP.md, padding: 14 },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  texts: { flex: 1, gap: 2 },
  title: font(14, '500'),
  amount: { alignItems: 'flex-end', gap: 2 },
});
