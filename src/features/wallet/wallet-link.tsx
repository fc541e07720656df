import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useNav } from '@/core/navigation/use-nav';
import { LinkCard } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

interface WalletLinkProps {
  title: string;
  sub?: string;
  href: string;
  pressedColor: string;
  /** Rendered at the right end. */
  children: ReactNode;
}

/** The wallet screens' white `LinkCard`. */
export function WalletLink({ title, sub, href, pressedColor, children }: WalletLinkProps) {
  const { go } = useNav();

  return (
    <LinkCard
      title={title}
      sub={sub}
      onPress={() => go(href)}
      trailing={children}
      style={styles.card}
      pressedStyle={{ backgroundColor: pressedColor }}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 0.5, borderColor: TOKENS.hairline, backgroundColor: TOKENS.card },
});
