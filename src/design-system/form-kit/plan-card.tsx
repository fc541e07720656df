import { StyleSheet, Text, View } from 'react-native';

import { StatusPill, type PillTone } from '@/design-system/controls/chips';
import { RadioRow } from '@/design-system/controls/choices';
import { HStack } from '@/design-system/display/layout';
import { TONES, type Accent } from '@/design-system/theme/accents';
import { font, RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

interface PlanCardProps {
  /** The plan's duration label. */
  months: string;
  total: string;
  /** The line under the label: the price per month, or a note. */
  monthly: string;
  badge?: string;
  selected: boolean;
  recommended?: boolean;
  onPress: () => void;
  accent?: Accent;
}

function badgeTone({ fg }: Accent): PillTone {
  if (fg === TOKENS.blue) return 'blue';
  return fg === TOKENS.green ? 'green' : 'coral';
}

/** One selectable membership plan. */
export function PlanCard({
  months,
  total,
  monthly,
  badge,
  selected,
  recommended,
  onPress,
  accent = TONES.coral,
}: PlanCardProps) {
  return (
    <RadioRow
      checked={selected}
      color={accent.fg}
      onPress={onPress}
      style={[styles.card, (selected || recommended) && { borderWidth: 1, borderColor: accent.fg }]}
    >
      <View style={styles.middle}>
        <HStack wrap style={styles.heading}>
          <Text style={styles.months}>{months}</Text>
          {badge ? <StatusPill tone={badgeTone(accent)}>{badge}</StatusPill> : null}
        </HStack>
        <Text style={styles.monthly}>{monthly}</Text>
      </View>
      <Text style={styles.total}>{total}</Text>
    </RadioRow>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: 14,
    paddingVertical: 16,
    paddingHorizontal: 18,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  middle: { flex: 1 },
  heading: { columnGap: 8, rowGap: 3 },
  months: font(15, '500', TOKENS.ink, { letterSpacing: -0.2 }),
  monthly: { ...TYPE.meta, marginTop: 3 },
  total: font(17, '500', TOKENS.ink, { letterSpacing: -0.3 }),
});
