import { Text, type StyleProp, type TextStyle } from 'react-native';

import { MINUS } from '@/core/format/numbers';
import { TOKENS, TYPE } from '@/design-system/theme/tokens';

interface SignedAmountProps {
  amount: number;
  /** Writes the amount without its sign, as `fmtMnt` and `groupDigits` do. */
  format: (absolute: number) => string;
  /** Whether the amount left the account, when its own sign does not tell. */
  debit?: boolean;
  /** Puts a space after the sign. */
  spaced?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Money or points behind "+" or a true minus sign, coloured by direction. Zero is a credit. */
export function SignedAmount({
  amount,
  format,
  debit = amount < 0,
  spaced,
  style,
}: SignedAmountProps) {
  return (
    <Text
      numberOfLines={1}
      style={[TYPE.strong, style, { color: debit ? TOKENS.ink : TOKENS.green }]}
    >
      {[debit ? MINUS : '+', format(Math.abs(amount))].join(spaced ? ' ' : '')}
    </Text>
  );
}
