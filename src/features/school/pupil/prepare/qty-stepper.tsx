import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { DecimalInput, HStack, Stepper } from '@/design-system';
import { SP } from '@/design-system/theme';
import { shortUnit } from '@/domain/school/items';
import { schoolStyles } from '@/widgets/school/styles';

import { cleanQty, stepQty } from './quantities';

interface QtyStepperProps {
  label: string;
  unit: string;
  qty: string;
  onChange: (text: string) => void;
}

export function QtyStepper({ label, unit, qty, onChange }: QtyStepperProps) {
  const t = useT();
  const unitWord = t(shortUnit(unit));

  return (
    <HStack gap={SP.sm}>
      <Stepper
        subject={label}
        plusSign="＋"
        onDecrease={() => onChange(stepQty(qty, unit, -1))}
        onIncrease={() => onChange(stepQty(qty, unit, 1))}
      >
        <DecimalInput
          label={`${label}, ${unitWord}`}
          whole={unit !== 'kg'}
          clean={(text) => cleanQty(text, unit)}
          value={qty}
          onChangeText={onChange}
          style={styles.field}
        />
      </Stepper>
      <Text style={[schoolStyles.text, styles.unit]}>{unitWord}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  field: { width: 76, height: 38, paddingHorizontal: SP.xs, textAlign: 'center' },
  unit: { minWidth: 24 },
});
