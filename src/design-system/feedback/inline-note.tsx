import { Text, type StyleProp, type TextStyle } from 'react-native';

import { TOKENS, TYPE } from '@/design-system/theme/tokens';

const COLORS = {
  error: TOKENS.red,
  warn: TOKENS.amber,
  success: TOKENS.green,
  info: TOKENS.inkMuted,
} as const;

interface InlineNoteProps {
  children?: string | null;
  tone?: keyof typeof COLORS;
  style?: StyleProp<TextStyle>;
}

/** A coloured line under a field or above a button; nothing while there is no message. */
export function InlineNote({ children, tone = 'error', style }: InlineNoteProps) {
  if (!children) return null;

  return (
    <Text
      accessibilityRole={tone === 'error' ? 'alert' : undefined}
      aria-live="polite"
      style={[TYPE.proseSm, { color: COLORS[tone] }, style]}
    >
      {children}
    </Text>
  );
}
