import { StyleSheet, Text, View } from 'react-native';

import { SP, TOKENS, TYPE } from '@/design-system/theme';

interface CenteredMessageProps {
  children: string;
  minHeight?: number;
}

/** One muted line in place of a page, or of a page's body. */
export function CenteredMessage({ children, minHeight = 320 }: CenteredMessageProps) {
  return (
    <View style={[styles.area, { minHeight }]}>
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center', padding: SP.xxl, backgroundColor: TOKENS.bg },
  text: { ...TYPE.bodySm, color: TOKENS.inkMuted, textAlign: 'center' },
});
