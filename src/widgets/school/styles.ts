import { StyleSheet } from 'react-native';

import { font, SP, TOKENS, TYPE } from '@/design-system/theme';

/** The looks that the programme's screens have in common. */
export const schoolStyles = StyleSheet.create({
  body: { gap: SP.md, paddingHorizontal: SP.xl, paddingTop: SP.lg, paddingBottom: SP.xxl },
  /** For a virtualised body, whose rows must touch. */
  gapless: { gap: 0 },
  stack: { gap: 10 },
  /** For a `SectionHeader` in a body that has its own padding and gap. */
  section: { paddingTop: SP.sm, paddingHorizontal: 0, paddingBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 14,
  },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  fill: { flex: 1, minWidth: 0 },
  column: { flex: 1, minWidth: 0, gap: 3 },
  shrink: { flexShrink: 1 },
  centred: { textAlign: 'center' },
  pageLoader: { paddingVertical: 40 },
  cardLoader: { paddingVertical: 28 },

  title: font(15.5, '600', TOKENS.ink, { letterSpacing: -0.2 }),
  name: font(14.5, '500', TOKENS.ink, { letterSpacing: -0.1 }),
  text: TYPE.prose,
  detail: { ...TYPE.mutedSm, lineHeight: 17 },
  faint: TYPE.hint,
  amount: { ...TYPE.headingSm, textAlign: 'right' },
});
