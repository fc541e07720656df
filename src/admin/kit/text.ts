import { StyleSheet } from 'react-native';

import { font, TOKENS, TYPE } from '@/design-system/theme';

/** The console's text styles. */
export const TEXT = StyleSheet.create({
  /** The figure of a statistic card. */
  figure: font(24, '600', TOKENS.ink, { letterSpacing: -0.6 }),
  dialogTitle: TYPE.titleXs,
  /** The title of a card, a form or a section. */
  heading: { ...TYPE.headingSm, letterSpacing: -0.2 },
  rowTitle: TYPE.medium,
  amount: TYPE.strong,
  body: { ...TYPE.prose, color: TOKENS.ink },
  /** Explanations, and the body of a dialog. */
  prose: TYPE.prose,
  label: TYPE.mutedXs,
  labelStrong: { ...TYPE.mutedXs, fontWeight: '500' },
  /** The line under a row's title. */
  meta: TYPE.meta,
  /** Hints, ids and other small print. */
  hint: { ...TYPE.hint, lineHeight: 16 },
  link: { ...TYPE.mediumXs, color: TOKENS.coral },
  error: { ...TYPE.proseSm, color: TOKENS.red },
});
