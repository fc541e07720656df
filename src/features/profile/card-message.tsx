import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SP, TYPE } from '@/design-system/theme';

interface CardMessageProps {
  title: string;
  text: string;
  /** The picture above the title. */
  children: ReactNode;
}

/** What a card says in place of its content. */
export function CardMessage({ title, text, children }: CardMessageProps) {
  return (
    <View style={styles.message}>
      {children}
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 6, paddingVertical: SP.xxl, paddingHorizontal: SP.md },
  title: { ...TYPE.heading, marginTop: SP.sm, textAlign: 'center' },
  text: { ...TYPE.prose, textAlign: 'center' },
});
