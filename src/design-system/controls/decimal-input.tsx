import { keepDecimal } from '@/core/format/decimal';
import { digitsOf } from '@/core/format/phone';

import { TextField, type TextFieldProps } from './text-field';

interface DecimalInputProps extends TextFieldProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Whole numbers only, on the number pad. */
  whole?: boolean;
  /** A filter in place of the usual one, which keeps digits and points. */
  clean?: (text: string) => string;
}

/** A field for a quantity or an amount. Its value stays a text, so that "1." can be typed. */
export function DecimalInput({
  whole,
  clean = whole ? digitsOf : keepDecimal,
  onChangeText,
  ...props
}: DecimalInputProps) {
  return (
    <TextField
      keyboardType={whole ? 'number-pad' : 'decimal-pad'}
      placeholder="0"
      {...props}
      onChangeText={(text) => onChangeText(clean(text))}
    />
  );
}
