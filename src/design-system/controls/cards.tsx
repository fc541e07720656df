import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { HStack } from '@/design-system/display/layout';
import { IconChevronRight } from '@/design-system/icons';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { Tap } from './tap';

interface CardProps {
  children: ReactNode;
  /** For content that reaches the card's edges and brings its own padding. */
  flush?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** The accessible name of a pressable card, when its content would not serve. */
  label?: string;
}

/** The white surface of lists and summaries; pressable when given `onPress`. */
export function Card({ children, flush, style, onPress, label }: CardProps) {
  const surface = [styles.card, flush && styles.flush, style];
  if (!onPress) return <View style={surface}>{children}</View>;

  return (
    <Tap aria-label={label} onPress={() => onPress()} style={surface}>
      {children}
    </Tap>
  );
}

interface SectionHeaderProps {
  children: ReactNode;
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The title row above a section, with room for a link at its right end. */
export function SectionHeader({ children, action, style }: SectionHeaderProps) {
  return (
    <HStack justify="space-between" style={[styles.header, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        {children}
      </Text>
      {action}
    </HStack>
  );
}

interface SeeAllLinkProps {
  label: string;
  onPress: () => void;
  accent?: string;
}

/** The link from a section header to the full list. */
export function SeeAllLink({ label, onPress, accent = TOKENS.brand }: SeeAllLinkProps) {
  return (
    <Tap hitSlop={8} onPress={onPress} pressedOpacity={0.6} style={styles.link}>
      <Text style={[TYPE.strongSm, { color: accent, letterSpacing: -0.1 }]}>{label}</Text>
      <IconChevronRight size={15} color={accent} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 14,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
    boxShadow: '0 6px 12px rgba(26,26,26,0.1)',
  },
  flush: { padding: 0, overflow: 'hidden' },
  header: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 8 },
  title: { ...TYPE.sectionHeader, letterSpacing: -0.2, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 3, paddingVertical: 4, paddingLeft: 8 },
});
