import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Tap } from '@/design-system';
import { font, TOKENS, TYPE } from '@/design-system/theme';

/** The side of the art square at the left of a `RateRow`. */
export const RATE_ART = 40;

interface RateRowProps {
  art: ReactNode;
  name: string;
  nameLines?: number;
  sub?: string;
  subLines?: number;
  /** Further content under the two lines. */
  children?: ReactNode;
  right?: ReactNode;
  /** Content under the whole row, at its right end. */
  below?: ReactNode;
  /** The first row of its card has no divider above it. */
  first?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
}

/** One row of a card-held list of rates or items. */
export function RateRow({ first, onPress, accessibilityLabel, ...content }: RateRowProps) {
  const frame = [styles.frame, !first && styles.divided];

  if (!onPress) {
    return (
      <View style={frame}>
        <RowContent {...content} />
      </View>
    );
  }
  return (
    <Tap
      aria-label={accessibilityLabel}
      onPress={() => onPress()}
      pressedStyle={styles.pressed}
      style={frame}
    >
      <RowContent {...content} />
    </Tap>
  );
}

function RowContent({ art, name, nameLines, sub, subLines, children, right, below }: RateRowProps) {
  return (
    <>
      <View style={styles.row}>
        {art}
        <View style={styles.texts}>
          <Text numberOfLines={nameLines} style={styles.name}>
            {name}
          </Text>
          {sub ? (
            <Text numberOfLines={subLines} style={styles.sub}>
              {sub}
            </Text>
          ) : null}
          {children}
        </View>
        {right}
      </View>
      {below ? <View style={styles.below}>{below}</View> : null}
    </>
  );
}

/** The value at the right of a `RateRow`. A long one wraps, to leave the name its room. */
export function RateValue({ children, muted }: { children: ReactNode; muted?: boolean }) {
  return <Text style={[styles.value, muted && styles.muted]}>{children}</Text>;
}

const styles = StyleSheet.create({
  frame: { paddingVertical: 10, paddingHorizontal: 14 },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  pressed: { backgroundColor: TOKENS.bg },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  name: font(15, '500', TOKENS.ink, { letterSpacing: -0.2 }),
  sub: { ...TYPE.mutedSm, marginTop: 2 },
  below: { marginTop: 8, alignItems: 'flex-end' },
  value: { ...TYPE.heading, maxWidth: '42%', letterSpacing: -0.2, textAlign: 'right' },
  muted: { color: TOKENS.inkSubtle },
});
