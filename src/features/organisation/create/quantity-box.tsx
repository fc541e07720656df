import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { DecimalInput, HStack, InlineNote, Stepper } from '@/design-system';
import { ORG_ACCENT, RADIUS, TOKENS, TYPE } from '@/design-system/theme';

import { cleanQuantity, stepQuantity } from './selections';

interface QuantityBoxProps {
  value: string;
  unit: string;
  missing: boolean;
  onChange: (text: string) => void;
}

/** A quantity to type or to step by one. */
export function QuantityBox({ value, unit, missing, onChange }: QuantityBoxProps) {
  const t = useT();

  return (
    <View style={styles.column}>
      <HStack gap={4} style={[styles.box, missing && styles.missing]}>
        <Stepper
          size={26}
          color={ORG_ACCENT.fg}
          plusSign="＋"
          onDecrease={() => onChange(stepQuantity(value, -1))}
          onIncrease={() => onChange(stepQuantity(value, 1))}
          style={styles.stepper}
        >
          <DecimalInput
            label={t('Хэмжээ')}
            value={value}
            clean={cleanQuantity}
            onChangeText={onChange}
            style={styles.input}
          />
        </Stepper>
        <Text style={TYPE.mutedXs}>{unit}</Text>
      </HStack>
      {missing ? <InlineNote>{t('Энд хоосон байна')}</InlineNote> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 2 },
  box: {
    paddingLeft: 4,
    paddingRight: 7,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
  },
  missing: { borderColor: TOKENS.red },
  stepper: { gap: 0 },
  input: {
    width: 70,
    height: 38,
    paddingHorizontal: 0,
    borderWidth: 0,
    fontSize: 14,
    fontWeight: '600',
    textAlign: 'center',
  },
});
