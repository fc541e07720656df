import { StyleSheet, Text } from 'react-native';

import { IconPlus } from '@/design-system/icons';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { Tap } from './tap';

interface AddRowButtonProps {
  label: string;
  color: string;
  onPress: () => void;
}

/** The dashed button under a list, which opens the form for one more entry. */
export function AddRowButton({ label, color, onPress }: AddRowButtonProps) {
  return (
    <Tap onPress={() => onPress()} pressedOpacity={0.6} style={styles.button}>
      <IconPlus size={17} color={color} />
      <Text style={[TYPE.strong, { color }]}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.sm,
    borderRadius: RADIUS.lg,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: TOKENS.inkSubtle,
  },
});
