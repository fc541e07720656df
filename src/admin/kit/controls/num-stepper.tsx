import { StyleSheet } from 'react-native';

import { Stepper } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';

interface NumStepperProps {
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  step?: number;
  /** What is being counted; part of both buttons' accessible names. */
  subject?: string;
}

/** A number between "−" and "+", kept within its bounds. */
export function NumStepper({
  value,
  onChange,
  min = -Infinity,
  max = Infinity,
  step = 1,
  ...stepper
}: NumStepperProps) {
  const move = (by: number) => onChange(Math.min(Math.max(value + by, min), max));

  return (
    <Stepper
      {...stepper}
      atMin={value <= min}
      atMax={value >= max}
      onDecrease={() => move(-step)}
      onIncrease={() => move(step)}
      style={styles.row}
    >
      {value}
    </Stepper>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start', borderRadius: RADIUS.pill, backgroundColor: TOKENS.bg },
});
