import { IconBadge, type IconBadgeProps } from '@/design-system/display/icon-badge';
import { TOKENS } from '@/design-system/theme/tokens';

import { Tap } from './tap';

interface IconButtonProps extends Omit<IconBadgeProps, 'accent'> {
  /** The accessible name; an icon has none of its own. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  hitSlop?: number;
}

/** A pressable icon: bare, or on a disc when given a `background`. */
export function IconButton({
  label,
  onPress,
  disabled,
  hitSlop = 8,
  size = 36,
  color = TOKENS.inkMuted,
  background = 'transparent',
  style,
  ...badge
}: IconButtonProps) {
  return (
    <Tap
      aria-label={label}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={() => onPress()}
      pressedOpacity={0.6}
      style={[disabled && { opacity: 0.4 }, style]}
    >
      <IconBadge size={size} color={color} background={background} {...badge} />
    </Tap>
  );
}
