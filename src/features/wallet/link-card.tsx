import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useNav } from '@/core/navigation/use-nav';
import { Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

interface LinkCardProps {
  title: string;
  sub?: string;
  href: string;
  pressedColor: string;
  /** Rendered at the right end. */
  children: ReactNode;
}

/** A card-coloured row that leads to another screen. */
export function LinkCard({ title, sub, href, pressedColor, children }: LinkCardProps) {
  const { go } = useNav();

  return (
    <Tap
      onPress={() => go(href)}
      style={styles.row}
      pressedStyle={{ backgroundColor: pressedColor }}
    >
      <View style={styles.texts}>
        <Text style={TYPE.strong}>{title}</Text>
        {sub ? <Text style={TYPE.caption}>{sub}</Text> : null}
      </View>
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    padding: 14,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  texts: { flex: 1, gap: 2 },
});
