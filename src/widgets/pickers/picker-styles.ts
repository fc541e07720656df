import { StyleSheet } from 'react-native';

import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';

/** What the triggers and option lists of the request forms have in common. */
export const pickerStyles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    borderRadius: RADIUS.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
  },
  fill: { flex: 1, minWidth: 0 },
  title: { ...TYPE.heading, letterSpacing: -0.2 },
  detail: TYPE.mutedSm,
});
