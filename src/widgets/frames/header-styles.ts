import { StyleSheet } from 'react-native';

import { RADIUS, TOKENS } from '@/design-system/theme';

/** What the inner and the brand app bar have in common. */
export const headerStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingRight: 16,
    backgroundColor: TOKENS.card,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: TOKENS.hairline,
  },
  roundButton: {
    width: 38,
    height: 38,
    borderRadius: RADIUS.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TOKENS.bg,
  },
});
