import { Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { font, TOKENS } from '@/design-system/theme/tokens';

import { useBusy, type BusyProps } from './busy';
import { Tap } from './tap';

interface TextLinkProps extends BusyProps {
  label: string;
  onPress: () => void;
  color?: string;
  size?: number;
  weight?: TextStyle['fontWeight'];
  style?: StyleProp<ViewStyle>;
}

/** A pressable text link. */
export function TextLink({
  label,
  onPress,
  color = TOKENS.brand,
  size = 13.5,
  weight = '600',
  style,
  ...state
}: TextLinkProps) {
  const { text, disabled } = useBusy(label, state);

  return (
    <Tap
      disabled={disabled}
      hitSlop={8}
      onPress={() => onPress()}
      pressedOpacity={0.6}
      style={style}
    >
      <Text style={font(size, weight, disabled ? TOKENS.inkSubtle : color)}>{text}</Text>
    </Tap>
  );
}
