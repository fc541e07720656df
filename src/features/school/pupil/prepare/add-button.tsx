import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system';
import { PUPIL_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

interface AddButtonProps {
  /** How much has been added so far. */
  count: number;
  label: string;
  onPress: () => void;
}

export function AddButton({ count, label, onPress }: AddButtonProps) {
  const t = useT();
  const added = count > 0;

  return (
    <Tap
      aria-label={`${t('Нэмэх')} — ${label}`}
      hitSlop={6}
      onPress={onPress}
      style={[styles.button, added && styles.filled]}
    >
      <Text style={[styles.sign, added && styles.onFill]}>{added ? `${count} ＋` : '＋'}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
    backgroundColor: PUPIL_ACCENT.soft,
  },
  filled: { backgroundColor: PUPIL_ACCENT.fg },
  sign: { ...TYPE.boldLg, color: PUPIL_ACCENT.fg },
  onFill: { color: TOKENS.onBrand },
});
