/*
 * Composes the about page from the texts in `ABOUT`, from top to bottom: banner, photo, figures,
 * introduction, vision, history, goals, values, team and slogan. The constants hold Mongolian
 * source texts, and `t` turns them into the reader's language at the point of rendering. Two parts
 * come from elsewhere: the photo's address arrives with the landing statistics, and `Team` reads
 * its own entries. A new text belongs in `ABOUT` and is translated here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, Dot, HStack, Picture, RichText } from '@/design-system';
import { StickerAbout } from '@/design-system/illustrations';
import {
  font,
  RADIUS,
  SP,
  supportAccent,
  TOKENS,
  TONES,
  TYPE,
  withAlpha,
} from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { NumberedList } from '@/features/public/numbered-list';
import { PublicPage } from '@/features/public/public-page';
import { CardsSection } from '@/features/public/cards-section';
import { textStyles } from '@/features/public/text-styles';
import { HeroBanner } from '@/widgets/home/hero-banner';

import { ABOUT } from './about-content';
import { AboutFigures } from './about-figures';
import { MilestoneCard } from './milestone-card';
import { Team } from './team';

/** Presents the organisation that runs the platform. */
export function AboutScreen() {
  const t = useT();
  // The photo is an extra: while there is no address the picture is left out and the rest of the
  // page renders without waiting for it.
  const { aboutImageUrl } = useLandingStats().stats;

  // Headings go to `CardsSection` untranslated because it calls `t` itself, whereas texts drawn
  // directly here are wrapped in `t`. The lists use source texts as keys, such as a value's title
  // or a whole introduction paragraph, so two equal texts in one list would clash. Keying on the
  // source rather than the translation keeps the keys stable when the language changes.
  return (
    <PublicPage title={t('Бидний тухай')}>
      <HeroBanner
        capitals
        title={t(ABOUT.heroTitle)}
        text={t(ABOUT.heroSubtitle)}
        art={<StickerAbout size={96} />}
        minHeight={148}
      />
      {aboutImageUrl ? <Picture uri={aboutImageUrl} style={styles.photo} /> : null}
      <AboutFigures />

      <CardsSection title={ABOUT.introKicker} sub={ABOUT.introTitle}>
        <Card style={styles.introduction}>
          {[ABOUT.introP1, ABOUT.introP2].map((text) => (
            <RichText key={text} style={textStyles.paragraph} boldStyle={textStyles.strong}>
              {t(text)}
            </RichText>
          ))}
        </Card>
      </CardsSection>

      <View style={[styles.panel, styles.vision]}>
        <Text accessibilityRole="header" style={styles.visionKicker}>
          {t(ABOUT.visionKicker)}
        </Text>
        <Text style={styles.visionText}>{t(ABOUT.visionText)}</Text>
      </View>

      <CardsSection title={ABOUT.timelineKicker} sub={ABOUT.timelineTitle}>
        {ABOUT.timeline.map((milestone) => (
          <MilestoneCard key={milestone.period} {...milestone} />
        ))}
      </CardsSection>

      <CardsSection title={ABOUT.missionTitle}>
        <Card>
          <NumberedList items={ABOUT.objectives} accent={TONES.green} />
        </Card>
      </CardsSection>

      <CardsSection title={ABOUT.valuesTitle}>
        {ABOUT.values.map(({ title, body }, index) => (
          <Card key={title} style={styles.value}>
            <HStack gap={SP.sm}>
              <Dot size={8} color={supportAccent(index).fg} />
              <Text style={[textStyles.cardTitle, styles.valueTitle]}>{t(title)}</Text>
            </HStack>
            <Text style={textStyles.paragraph}>{t(body)}</Text>
          </Card>
        ))}
      </CardsSection>

      <Team />

      <View style={[styles.panel, styles.closing]}>
        <RichText style={styles.slogan} boldStyle={styles.slogan}>
          {t(ABOUT.slogan)}
        </RichText>
      </View>
    </PublicPage>
  );
}

/**
 * `panel` holds the padding and corners common to the vision and closing blocks, and each adds its
 * own colours. `valueTitle` takes the width left beside the dot, so a long title wraps inside the
 * card. The slogan passes one style for both plain and bold text, so bold parts look no different
 * there.
 */
const styles = StyleSheet.create({
  photo: {
    aspectRatio: 1.6,
    borderRadius: RADIUS.xl,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairline,
  },
  introduction: { gap: 10 },
  panel: { padding: SP.xl, borderRadius: RADIUS.xl },
  vision: { gap: SP.sm, backgroundColor: TOKENS.green },
  visionKicker: font(11.5, '700', withAlpha(TOKENS.onBrand, 0.75), {
    letterSpacing: 0.8,
    textTransform: 'uppercase',
  }),
  visionText: { ...TYPE.headingLg, color: TOKENS.onBrand, lineHeight: 23 },
  value: { gap: SP.xs },
  valueTitle: { flex: 1 },
  closing: { marginTop: SP.md, backgroundColor: TOKENS.greenSoft },
  slogan: font(16, '700', TOKENS.green, { lineHeight: 23, textAlign: 'center' }),
});
