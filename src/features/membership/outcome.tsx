import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SP, TOKENS, TYPE } from '@/design-system/theme';

interface OutcomeProps {
  badge: ReactNode;
  title: string;
  text: string;
}

/** The centred head of a page that tells how a step has ended. */
export function Outcome({ badge, title, text }: OutcomeProps) {
  return (
    <View style={styles.outcome}>
      {badge}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: SP.sm, paddingTop: 40, paddingBottom: SP.xxl },
  title: { ...TYPE.titleLg, marginTop: SP.md, textAlign: 'center' },
  text: {
    ...TYPE.plain,
    color: TOKENS.inkMuted,
    maxWidth: 300,
    lineHeight: 21,
    textAlign: 'center',
  },
});
