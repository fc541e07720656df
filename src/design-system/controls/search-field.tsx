import {
  StyleSheet,
  TextInput,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { HStack } from '@/design-system/display/layout';
import { IconSearch, IconX, type IconComponent } from '@/design-system/icons';
import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

import { IconButton } from './icon-button';
import { bareInputStyles, MN_TEXT_PROPS } from './input-styles';

interface SearchFieldProps extends Omit<TextInputProps, 'style'> {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  /** Takes the place of the magnifier. */
  icon?: IconComponent;
  iconSize?: number;
  /** Adds a clear button, with this accessible name, while the field holds text. */
  clearLabel?: string;
  /** The taller field at the head of a sheet. */
  large?: boolean;
  /** Placed on the box. */
  style?: StyleProp<ViewStyle>;
}

/** A one-line field behind a magnifier; `children` stand at its right end. */
export function SearchField({
  icon: Glyph = IconSearch,
  clearLabel,
  large,
  iconSize = large ? 17 : 16,
  style,
  children,
  ...input
}: SearchFieldProps) {
  return (
    <HStack gap={large ? 10 : 8} style={[styles.box, large && styles.largeBox, style]}>
      <Glyph size={iconSize} color={TOKENS.inkSubtle} />
      <TextInput
        aria-label={input.placeholder}
        placeholderTextColor={TOKENS.inkSubtle}
        returnKeyType="search"
        {...MN_TEXT_PROPS}
        {...input}
        style={[styles.input, large && styles.largeInput]}
      />
      {clearLabel && input.value ? (
        <IconButton
          icon={IconX}
          label={clearLabel}
          size={24}
          iconSize={large ? 16 : 15}
          color={large ? TOKENS.inkSubtle : TOKENS.inkMuted}
          onPress={() => input.onChangeText('')}
        />
      ) : null}
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 44,
    paddingHorizontal: 12,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  input: { ...bareInputStyles, fontSize: 14 },
  largeBox: {
    height: 52,
    paddingHorizontal: 14,
    borderRadius: RADIUS.lg,
    backgroundColor: TOKENS.bg,
  },
  largeInput: { fontSize: 15 },
});
