import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { font, SP, TOKENS } from '@/design-system/theme';

import { BannerArt, BannerSurface } from './banner-surface';

/** The banner at the top of a household's, an organisation's and a buying point's home. */
export function HomeBanner() {
  const t = useT();

  return (
    <BannerSurface style={styles.banner}>
      {/* Any larger, its longest word would not fit beside the art. */}
      <Text accessibilityRole="header" maxFontSizeMultiplier={1.15} style={styles.headline}>
        {t('Дахивраа тушааж ирээдүйгээ хамгаалж ногооруулаарай')}
      </Text>
      <BannerArt />
    </BannerSurface>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: SP.lg, marginHorizontal: SP.xl },
  headline: font(15, '800', TOKENS.brandNavy, {
    flex: 1,
    lineHeight: 21,
    textAlign: 'center',
    textTransform: 'uppercase',
  }),
});
