import { StyleSheet, Text } from 'react-native';

import { TYPE } from '@/design-system/theme';

/** The muted line in place of a list or section that has nothing to show. */
export function ShellEmptyState({ text }: { text: string }) {
  return <Text style={styles.text}>{text}</Text>;
}

const styles = StyleSheet.create({
  text: { ...TYPE.muted, paddingVertical: 40, paddingHorizontal: 24, textAlign: 'center' },
});
