import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { font, TOKENS, TYPE } from '@/design-system/theme';

import { BannerSurface } from './banner-surface';

interface HeroBannerProps {
  title: string;
  /** Sets the title in capitals. */
  capitals?: boolean;
  text: string;
  /** `BannerArt` or a sticker. */
  art: ReactNode;
  minHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** The banner that opens a page: a title and a line of text, beside a picture. */
export function HeroBanner({ title, capitals, text, art, minHeight, style }: HeroBannerProps) {
  return (
    <BannerSurface minHeight={minHeight} style={style}>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={[styles.title, capitals && styles.capitals]}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <View aria-hidden>{art}</View>
    </BannerSurface>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 6, paddingVertical: 6 },
  title: font(16, '800', TOKENS.brandNavy, { lineHeight: 21 }),
  capitals: { textTransform: 'uppercase' },
  text: { ...TYPE.mutedSm, lineHeight: 17 },
});
