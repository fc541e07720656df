import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { SP } from '@/design-system/theme';

interface SectionProps {
  title?: string;
  /** Guidance under the title. */
  text?: string;
}

export function SectionTitle({ title, text }: SectionProps) {
  return (
    <View style={styles.titles}>
      {title ? (
        <Text accessibilityRole="header" style={TEXT.heading}>
          {title}
        </Text>
      ) : null}
      {text ? <Text style={TEXT.prose}>{text}</Text> : null}
    </View>
  );
}

/** A card that begins with its title and guidance. */
export function GuidedCard({ children, ...titles }: SectionProps & { children?: ReactNode }) {
  return (
    <ACard role="group" aria-label={titles.title} style={styles.card}>
      <SectionTitle {...titles} />
      {children}
    </ACard>
  );
}

const styles = StyleSheet.create({
  titles: { gap: SP.xs },
  card: { gap: SP.md },
});
