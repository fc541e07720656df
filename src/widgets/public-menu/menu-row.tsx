import { StyleSheet, Text, View } from 'react-native';

import { IconChevronRight, IconLock, Tap } from '@/design-system';
import type { Sticker } from '@/design-system/illustrations';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

const LOOKS = {
  /** On a card, such as the drawer. */
  menu: { sticker: 44, fontSize: 14.5, backgroundColor: TOKENS.bg },
  /** On the page itself. */
  page: { sticker: 52, fontSize: 15.5, backgroundColor: TOKENS.card },
};

interface MenuRowProps {
  sticker: Sticker;
  label: string;
  sub: string;
  onPress: () => void;
  look?: keyof typeof LOOKS;
  /** Dims the row and shows a lock in place of the chevron. */
  disabled?: boolean;
}

/** A row that leads to a page: a sticker, a label over a description, and a chevron. */
export function MenuRow({
  sticker: Drawing,
  label,
  sub,
  onPress,
  look = 'menu',
  disabled,
}: MenuRowProps) {
  const { sticker, fontSize, backgroundColor } = LOOKS[look];
  const EndIcon = disabled ? IconLock : IconChevronRight;

  return (
    <Tap
      aria-label={`${label}. ${sub}`}
      disabled={disabled}
      onPress={() => onPress()}
      pressedStyle={styles.pressed}
      style={[styles.row, { backgroundColor }, disabled && styles.disabled]}
    >
      <Drawing size={sticker} />
      <View style={styles.texts}>
        <Text style={font(fontSize, '600')}>{label}</Text>
        <Text style={styles.sub}>{sub}</Text>
      </View>
      <EndIcon size={17} color={TOKENS.inkSubtle} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    paddingVertical: 10,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.lg,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairline,
  },
  pressed: { backgroundColor: TOKENS.chipBg, transform: [{ scale: 0.985 }] },
  disabled: { opacity: 0.55 },
  texts: { flex: 1, gap: 2 },
  sub: { ...TYPE.mutedXs, lineHeight: 16 },
});
