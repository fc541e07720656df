import { StyleSheet } from 'react-native';

import { TOKENS, TYPE } from '@/design-system/theme';

/** The text styles that the public pages share. */
export const textStyles = StyleSheet.create({
  cardTitle: { ...TYPE.boldLg, lineHeight: 20 },
  paragraph: TYPE.proseLg,
  small: { ...TYPE.mutedSm, lineHeight: 17 },
  strong: { fontWeight: '700', color: TOKENS.ink },
});
