import { TextInput, type TextInputProps } from 'react-native';

import { TOKENS } from '@/design-system/theme/tokens';

import { inputStyles, MN_TEXT_PROPS, multilineInputStyles } from './input-styles';

export interface TextFieldProps extends TextInputProps {
  /** The accessible name; the placeholder unless given. It is not rendered. */
  label?: string;
  /** Renders the border red. */
  invalid?: boolean;
}

/** The standard boxed text input, of one line or `multiline`. */
export function TextField({ label, invalid, style, ...props }: TextFieldProps) {
  return (
    <TextInput
      aria-label={label ?? props.placeholder}
      placeholderTextColor={TOKENS.inkSubtle}
      {...MN_TEXT_PROPS}
      {...props}
      style={[
        props.multiline ? multilineInputStyles : inputStyles,
        style,
        invalid && { borderWidth: 1, borderColor: TOKENS.red },
      ]}
    />
  );
}
