/*
 * Draws one period of the history as a card: the period in a pill, then the title, the text and,
 * where there is one, a figure. The Mongolian variant of each text is what goes to `t`, as its
 * source text; the period is printed untranslated.
 */
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, RichText } from '@/design-system';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import type { Milestone } from '@/dictionary/operator/about';
import { textStyles } from '@/features/public/text-styles';

/** One period of the organisation's history. */
export function MilestoneCard({ period, title, body, stat }: Milestone) {
  const t = useT();

  return (
    <Card style={styles.card}>
      <Text style={[styles.pill, styles.period]}>{period}</Text>
      <RichText style={textStyles.cardTitle} boldStyle={textStyles.strong}>
        {t(title.mn)}
      </RichText>
      <RichText style={textStyles.paragraph} boldStyle={textStyles.strong}>
        {t(body.mn)}
      </RichText>
      {stat ? (
        <RichText
          style={[textStyles.small, styles.pill, styles.stat]}
          boldStyle={textStyles.strong}
        >
          {t(stat.mn)}
        </RichText>
      ) : null}
    </Card>
  );
}

/**
 * `alignSelf` keeps a pill as wide as its text instead of stretching across the card. In the style
 * arrays above, later entries win, so `period` and `stat` can override the shared `pill`.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: RADIUS.md,
  },
  period: { ...TYPE.boldSm, color: TOKENS.green, backgroundColor: TOKENS.greenSoft },
  stat: { marginTop: 2, backgroundColor: TOKENS.bg },
});
