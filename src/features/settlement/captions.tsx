import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SP, TOKENS, TYPE } from '@/design-system/theme';

/** The label above a section of a screen. */
export function SectionLabel({ children }: { children: ReactNode }) {
  return <Text style={styles.label}>{children}</Text>;
}

/** A centred heading with the line that explains it. */
export function Headline({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.headline}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...TYPE.strongXs, color: TOKENS.inkMuted, marginTop: SP.xs },
  headline: { gap: 6 },
  title: { ...TYPE.title, textAlign: 'center' },
  text: { ...TYPE.proseLg, textAlign: 'center' },
});
