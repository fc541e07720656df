/*
 * Draws the rows that profile sections are made of. `Row` lays out the chip, the texts and
 * whatever its caller puts at the right end, and becomes a button when given `onPress`. `LinkRow`
 * builds on it by filling that right end with an optional pill, an optional badge and a chevron.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  IconBadge,
  IconChevronRight,
  StatusPill,
  Tap,
  type IconComponent,
  type PillTone,
} from '@/design-system';
import { font, TOKENS, TONES, TYPE } from '@/design-system/theme';

interface RowProps {
  /** An icon, or a few letters in its place. */
  icon: IconComponent | string;
  label: string;
  sub?: string;
  /**
   * Turns the label and the icon chip red. A chip of letters keeps its neutral colours.
   */
  danger?: boolean;
  /** Makes the whole row a button. */
  onPress?: () => void;
  /** Rendered at the right end. */
  children?: ReactNode;
}

/**
 * Shared by the icon badge and the letter chip, so that both kinds of row line up. The style sheet
 * below reads it while the module loads, so it must stay above that.
 */
const CHIP = { size: 34, radius: 10 };

/** A row of a section: an icon chip, a label over its second line, and a control. */
export function Row({ icon, label, sub, danger, onPress, children }: RowProps) {
  // Built once and wrapped in one of two ways below. The second line is cut at two lines in a
  // pressable row, while a row that leads nowhere shows it in full, as there is no other place to
  // read it.
  const content = (
    <>
      {typeof icon === 'string' ? (
        <View aria-hidden style={styles.letterChip}>
          <Text style={styles.letters}>{icon}</Text>
        </View>
      ) : (
        <IconBadge {...CHIP} icon={icon} accent={danger ? TONES.red : TONES.neutral} />
      )}
      <View style={styles.texts}>
        <Text style={danger ? styles.dangerLabel : TYPE.mediumLg}>{label}</Text>
        {sub ? (
          <Text numberOfLines={onPress ? 2 : undefined} style={TYPE.caption}>
            {sub}
          </Text>
        ) : null}
      </View>
      {children}
    </>
  );

  // Without a handler the row is a plain view, so it neither reacts to touch nor passes for a
  // button.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Tap onPress={() => onPress()} style={styles.row} pressedStyle={styles.pressed}>
      {content}
    </Tap>
  );
}

/**
 * `children` is left out because `LinkRow` fills that slot itself, and `onPress` is declared again
 * to make it required: a chevron promises that the row leads somewhere.
 */
interface LinkRowProps extends Omit<RowProps, 'children'> {
  pill?: { label: string; tone: PillTone };
  badge?: string;
  onPress: () => void;
}

/** A row that leads on, to a page or a dialog. */
export function LinkRow({ pill, badge, ...row }: LinkRowProps) {
  return (
    <Row {...row}>
      {pill ? (
        <StatusPill tone={pill.tone} style={styles.pill}>
          {pill.label}
        </StatusPill>
      ) : null}
      {badge ? <Text style={TYPE.caption}>{badge}</Text> : null}
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingVertical: 10,
    paddingHorizontal: 14,
  },
  pressed: { backgroundColor: TOKENS.bg },
  letterChip: {
    width: CHIP.size,
    height: CHIP.size,
    borderRadius: CHIP.radius,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TONES.neutral.soft,
  },
  letters: font(11.5, '700', TONES.neutral.fg),
  texts: { flex: 1, gap: 2 },
  dangerLabel: { ...TYPE.strong, color: TOKENS.red },
  pill: { alignSelf: 'center' },
});
