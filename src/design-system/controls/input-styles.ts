import type { TextInputProps, TextStyle } from 'react-native';

import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

/** Centres one line of text in its field; Android pads it unevenly otherwise. */
export const ANDROID_TEXT_FIX = {
  includeFontPadding: false,
  paddingVertical: 0,
  textAlignVertical: 'center',
} as const satisfies TextStyle;

/** Starts several lines of text at the top of their field; Android centres them otherwise. */
export const ANDROID_MULTILINE_TEXT_FIX = {
  includeFontPadding: false,
  textAlignVertical: 'top',
} as const satisfies TextStyle;

/** Properties for free-text fields: keyboards "correct" Mongolian into nonsense. */
export const MN_TEXT_PROPS = {
  autoCorrect: false,
  spellCheck: false,
} as const satisfies TextInputProps;

const inputBox = {
  width: '100%',
  paddingHorizontal: 12,
  borderRadius: RADIUS.md,
  borderWidth: 0.5,
  borderColor: TOKENS.hairlineStrong,
  backgroundColor: TOKENS.card,
  fontSize: 13.5,
  color: TOKENS.ink,
  letterSpacing: 0,
} as const satisfies TextStyle;

export const inputStyles = { ...inputBox, height: 44, ...ANDROID_TEXT_FIX } as const;

export const multilineInputStyles = {
  ...inputBox,
  ...ANDROID_MULTILINE_TEXT_FIX,
  paddingVertical: 10,
} as const;

/** A text input that fills the rest of a row whose box is rendered around it. */
export const bareInputStyles = {
  ...ANDROID_TEXT_FIX,
  flex: 1,
  minWidth: 0,
  alignSelf: 'stretch',
  paddingHorizontal: 0,
  color: TOKENS.ink,
  letterSpacing: 0,
  outlineStyle: 'solid',
  outlineWidth: 0,
} as const satisfies TextStyle;
