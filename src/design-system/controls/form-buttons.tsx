import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system/display/layout';

import type { BusyProps } from './busy';
import { PrimaryButton, SecondaryButton } from './buttons';

/** `busy` and `disabled` apply only to the confirm button; cancel always works. */
interface FormButtonsProps extends BusyProps {
  /** The label of the confirm button. */
  children: string;
  size?: 'md';
  gap?: number;
  cancelLabel?: string;
  accent: string;
  onCancel: () => void;
  onSubmit: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The cancel and confirm buttons under a form or a question. */
export function FormButtons({
  size,
  gap = 10,
  cancelLabel,
  onCancel,
  onSubmit,
  style,
  ...submit
}: FormButtonsProps) {
  const t = useT();

  return (
    <HStack gap={gap} style={style}>
      <SecondaryButton size={size} onPress={onCancel} style={styles.half}>
        {cancelLabel ?? t('Болих')}
      </SecondaryButton>
      <PrimaryButton {...submit} size={size} onPress={onSubmit} style={styles.half} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
});
