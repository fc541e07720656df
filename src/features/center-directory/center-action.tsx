import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { Tap, type IconComponent } from '@/design-system';
import { TYPE } from '@/design-system/theme';

interface CenterActionProps {
  icon: IconComponent;
  label: string;
  color: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An icon and a word at the foot of a buying point's card, to stand beside `DirectionsButton`. */
export function CenterAction({ icon: Icon, label, color, onPress, style }: CenterActionProps) {
  return (
    <Tap aria-label={label} onPress={onPress} style={[styles.action, style]}>
      <Icon size={15} color={color} />
      <Text style={[TYPE.strongXs, { color }]}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
  },
});
