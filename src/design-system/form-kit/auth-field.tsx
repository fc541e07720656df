import { useState } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';

import { stripNonLatin } from '@/core/format/latin';
import { useT } from '@/core/language/use-t';
import { bareInputStyles } from '@/design-system/controls/input-styles';
import { HStack } from '@/design-system/display/layout';
import { InlineNote } from '@/design-system/feedback/inline-note';
import type { IconComponent } from '@/design-system/icons';
import { withAlpha } from '@/design-system/theme/colors';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { RevealButton } from './reveal-button';

const INPUT_SETTINGS = {
  email: {
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: 'email',
  },
  password: { autoCapitalize: 'none', autoCorrect: false, autoComplete: 'password' },
  text: { autoCapitalize: 'sentences', autoCorrect: true, autoComplete: 'off' },
} as const satisfies Record<string, TextInputProps>;

interface AuthFieldProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  label?: string;
  value: string;
  type?: 'text' | 'email';
  leadingIcon?: IconComponent;
  /** Masks the text, behind a show/hide button. */
  password?: boolean;
  /** Drops whatever is not printable ASCII, and says so. */
  latinOnly?: boolean;
  hint?: string;
  accent?: string;
}

const focusColors = (accent: string) => ({
  borderWidth: 1.5,
  borderColor: accent,
  backgroundColor: withAlpha(accent, 0.07) ?? TOKENS.card,
});

/** The labelled text field of the sign-in, sign-up and onboarding pages. */
export function AuthField({
  label,
  type = 'text',
  leadingIcon: LeadingIcon,
  password,
  latinOnly,
  hint,
  accent = TOKENS.coral,
  onChangeText,
  ...input
}: AuthFieldProps) {
  const t = useT();
  const [focused, setFocused] = useState(false);
  const [revealed, setRevealed] = useState(false);
  const [warned, setWarned] = useState(false);

  const change = (typed: string) => {
    const kept = latinOnly ? stripNonLatin(typed) : typed;
    setWarned(kept !== typed);
    onChangeText?.(kept);
  };

  return (
    <View style={styles.field}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <HStack gap={10} style={[styles.box, focused && focusColors(accent)]}>
        {LeadingIcon ? <LeadingIcon size={18} color={focused ? accent : TOKENS.inkSubtle} /> : null}
        <TextInput
          aria-label={label || input.placeholder}
          placeholderTextColor={TOKENS.inkSubtle}
          secureTextEntry={Boolean(password) && !revealed}
          {...INPUT_SETTINGS[password && type !== 'email' ? 'password' : type]}
          {...input}
          onChangeText={change}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
        />
        {password ? <RevealButton revealed={revealed} onChange={setRevealed} /> : null}
      </HStack>
      <InlineNote tone={warned ? 'error' : 'info'} style={styles.message}>
        {warned ? t('Латин үсгээр бичнэ үү (кирилл үсэг тохирохгүй).') : hint}
      </InlineNote>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  label: { ...TYPE.mediumXs, color: TOKENS.inkMuted, marginBottom: 6, marginLeft: 2 },
  box: {
    height: 54,
    paddingHorizontal: 14,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  input: { ...bareInputStyles, fontSize: 15.5, textAlign: 'left' },
  message: { marginTop: 6, marginLeft: 2, fontSize: 12, lineHeight: 16 },
});
