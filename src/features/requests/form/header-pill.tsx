import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Tap } from '@/design-system';
import { RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';

interface HeaderPillProps {
  label: string;
  icon: ReactNode;
  onPress: () => void;
  accent: Accent;
}

/** A pill-shaped button for the right end of a screen header. */
export function HeaderPill({ label, icon, onPress, accent }: HeaderPillProps) {
  return (
    <Tap
      aria-label={label}
      hitSlop={6}
      onPress={() => onPress()}
      pressedStyle={{ backgroundColor: accent.soft }}
      style={styles.pill}
    >
      {icon}
      <Text numberOfLines={1} style={[styles.label, { color: accent.fg }]}>
        {label}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.bg,
  },
  label: { ...TYPE.strongSm, flexShrink: 1, letterSpacing: -0.1 },
});
