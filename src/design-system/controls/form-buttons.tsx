import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system/display/layout';

import type { BusyProps } from './busy';
import { PrimaryButton, SecondaryButton } from './buttons';

/** Being busy or disabled holds back going ahead; backing out is always possible. */
interface FormButtonsProps extends BusyProps {
  /** The label of the button that goes ahead. */
  children: string;
  size?: 'md';
  gap?: number;
  accent: string;
  onCancel: () => void;
  onSubmit: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The two halves under a form or a question: back out, or go ahead. */
export function FormButtons({
  size,
  gap = 10,
  onCancel,
  onSubmit,
  style,
  ...submit
}: FormButtonsProps) {
  const t = useT();

  return (
    <HStack gap={gap} style={style}>
      <SecondaryButton size={size} onPress={onCancel} style={styles.half}>
        {t('Болих')}
      </SecondaryButton>
      <PrimaryButton {...submit} size={size} onPress={onSubmit} style={styles.half} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
});
