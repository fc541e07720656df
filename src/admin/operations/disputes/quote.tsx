import { StyleSheet, Text } from 'react-native';

import { TEXT } from '@/admin/kit';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

export function Quote({ children }: { children: string }) {
  return <Text style={[TEXT.body, styles.box]}>{`“${children}”`}</Text>;
}

const styles = StyleSheet.create({
  box: { padding: SP.md, borderRadius: RADIUS.sm, backgroundColor: TOKENS.bg },
});
