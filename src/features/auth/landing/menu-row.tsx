import { StyleSheet } from 'react-native';

import { IconChevronRight, IconLock, LinkCard } from '@/design-system';
import type { Sticker } from '@/design-system/illustrations';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';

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
  sticker: Art,
  label,
  sub,
  onPress,
  look = 'menu',
  disabled,
}: MenuRowProps) {
  const { sticker, fontSize, backgroundColor } = LOOKS[look];
  const EndIcon = disabled ? IconLock : IconChevronRight;

  return (
    <LinkCard
      aria-label={`${label}. ${sub}`}
      title={label}
      sub={sub}
      disabled={disabled}
      onPress={onPress}
      leading={<Art size={sticker} />}
      trailing={<EndIcon size={17} color={TOKENS.inkSubtle} />}
      titleStyle={font(fontSize, '600')}
      subStyle={styles.sub}
      pressedStyle={styles.pressed}
      style={[styles.row, { backgroundColor }, disabled && styles.disabled]}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 10,
    paddingHorizontal: SP.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairline,
  },
  pressed: { backgroundColor: TOKENS.chipBg, transform: [{ scale: 0.985 }] },
  disabled: { opacity: 0.55 },
  sub: { ...TYPE.mutedXs, lineHeight: 16 },
});
