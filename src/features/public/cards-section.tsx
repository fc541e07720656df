/*
 * Puts a translated heading, with an optional line under it, above a column of evenly spaced
 * cards. Callers pass source texts, since the translation happens here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { font, SP, TOKENS } from '@/design-system/theme';

import { textStyles } from './text-styles';

/** Mongolian source texts. */
interface Heading {
  title: string;
  sub?: string;
}

/**
 * The title is marked as a header so that screen readers can move between sections.
 */
function SectionHead({ title, sub }: Heading) {
  const t = useT();

  return (
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {t(title)}
      </Text>
      {sub ? <Text style={textStyles.paragraph}>{t(sub)}</Text> : null}
    </View>
  );
}

/** A heading over a column of cards. */
export function CardsSection({ children, ...heading }: Heading & { children: ReactNode }) {
  // `heading` is what remains of the props once `children` is taken out, so a field added to
  // `Heading` reaches `SectionHead` without a change here.
  return (
    <View style={styles.section}>
      <SectionHead {...heading} />
      <View style={styles.cards}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: SP.md },
  head: { gap: 2, marginBottom: SP.md },
  title: font(19, '700', TOKENS.ink, { letterSpacing: -0.4 }),
  cards: { gap: 10 },
});
