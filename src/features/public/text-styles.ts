import { StyleSheet } from 'react-native';

import { font, TOKENS } from '@/design-system/theme';

/** The type that the public pages share. */
export const textStyles = StyleSheet.create({
  cardTitle: font(15, '700', TOKENS.ink, { lineHeight: 20 }),
  paragraph: font(13.5, '400', TOKENS.inkMuted, { lineHeight: 20 }),
  small: font(12.5, '400', TOKENS.inkMuted, { lineHeight: 17 }),
  strong: { fontWeight: '700', color: TOKENS.ink },
});
