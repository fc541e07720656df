import { StyleSheet } from 'react-native';

import { font, TOKENS } from '@/design-system/theme';

/** The console's text styles. */
export const TEXT = StyleSheet.create({
  /** The figure of a statistic card. */
  figure: font(24, '600', TOKENS.ink, { letterSpacing: -0.6 }),
  dialogTitle: font(17, '600', TOKENS.ink, { letterSpacing: -0.3 }),
  /** The title of a card, a form or a section. */
  heading: font(14.5, '600', TOKENS.ink, { letterSpacing: -0.2 }),
  rowTitle: font(13.5, '500'),
  amount: font(14, '600'),
  body: font(13, '400', TOKENS.ink, { lineHeight: 19 }),
  /** Explanations, and the body of a dialog. */
  prose: font(13, '400', TOKENS.inkMuted, { lineHeight: 19 }),
  label: font(12, '400', TOKENS.inkMuted),
  labelStrong: font(12, '500', TOKENS.inkMuted),
  /** The line under a row's title. */
  meta: font(11.5, '400', TOKENS.inkMuted),
  /** Hints, ids and other small print. */
  hint: font(11.5, '400', TOKENS.inkSubtle, { lineHeight: 16 }),
  link: font(12.5, '500', TOKENS.coral),
  error: font(12.5, '400', TOKENS.red, { lineHeight: 18 }),
});
