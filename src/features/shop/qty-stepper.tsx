import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Stepper } from '@/design-system';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';

interface QtyStepperProps {
  qty: number;
  onDec: () => void;
  onInc: () => void;
}

/** The shop's small stepper. It has no bounds: its owner decides the new quantity. */
export function QtyStepper({ qty, onDec, onInc }: QtyStepperProps) {
  const t = useT();

  return (
    <Stepper
      size={26}
      decreaseLabel={t('Хорогдуулах')}
      buttonStyle={styles.button}
      onDecrease={onDec}
      onIncrease={onInc}
    >
      <Text style={styles.qty}>{qty}</Text>
    </Stepper>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: RADIUS.sm, backgroundColor: TOKENS.bg },
  qty: { ...TYPE.strong, minWidth: 18, textAlign: 'center' },
});
