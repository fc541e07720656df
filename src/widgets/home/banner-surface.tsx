import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

import { HStack, Picture } from '@/design-system';
import { GlobeIllustration } from '@/design-system/illustrations';
import { useSvgId } from '@/design-system/illustrations/use-svg-id';
import { MAX_W, RADIUS, TOKENS } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';

interface BannerSurfaceProps {
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of every banner. When staff publish a full picture, that replaces the children. */
export function BannerSurface({ minHeight = 132, style, children }: BannerSurfaceProps) {
  const { bannerImageMode, bannerImageUrl } = useLandingStats().stats;
  const { width } = useWindowDimensions();
  const pictureSize = width >= MAX_W.content ? { aspectRatio: 2.2 } : { height: minHeight + 28 };

  return (
    <View style={[styles.frame, style]}>
      {bannerImageMode === 'full' && bannerImageUrl ? (
        <Picture uri={bannerImageUrl} style={[styles.picture, pictureSize]} />
      ) : (
        <>
          <Backdrop />
          <HStack gap={8} style={[styles.row, { minHeight }]}>
            {children}
          </HStack>
        </>
      )}
    </View>
  );
}

/** The art at a banner's right side: the staff's picture, else the globe. */
export function BannerArt({ size = 112 }: { size?: number }) {
  const { bannerImageUrl } = useLandingStats().stats;

  return (
    <View aria-hidden>
      <Picture
        uri={bannerImageUrl}
        fit="contain"
        fallback={<GlobeIllustration size={size} />}
        style={[styles.picture, { width: size, height: size }]}
      />
    </View>
  );
}

function Backdrop() {
  // Gradients are found by id across the whole screen, so no two banners may share one.
  const gradientId = `banner${useSvgId()}`;

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={TOKENS.bannerFrom} />
            <Stop offset="1" stopColor={TOKENS.bannerTo} />
          </LinearGradient>
        </Defs>
        <Rect width={100} height={100} fill={`url(#${gradientId})`} />
        <Circle cx={80} cy={48} r={34} fill={TOKENS.card} opacity={0.55} />
        <Circle cx={6} cy={96} r={16} fill={TOKENS.card} opacity={0.35} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderRadius: RADIUS.xl,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.bannerFrom,
  },
  row: { paddingVertical: 10, paddingLeft: 16, paddingRight: 10 },
  picture: { backgroundColor: 'transparent' },
});
