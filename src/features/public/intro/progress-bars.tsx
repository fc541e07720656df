/*
 * Draws the row of bars that shows how far the slides have been paged. The fill is interpolated
 * directly from the scroll offset, so it follows a finger halfway through a swipe without a render
 * for each step.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { HStack } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { slideAccent, type IntroSlide } from './slides';

interface ProgressBarsProps {
  slides: readonly IntroSlide[];
  offset: Animated.Value;
  pageWidth: number;
}

/** A bar for each slide, which fills as that slide comes into view. */
export function ProgressBars({ slides, offset, pageWidth }: ProgressBarsProps) {
  // The fill is a change of opacity, not of width. With pages 400 wide, the bar at index 2 goes
  // from 0 at offset 400 to 1 at 800, and is at 0.5 at 600. The bar at index 0 is full from the
  // start, and clamping keeps passed bars full.
  const fillOf = (slide: IntroSlide, index: number) => ({
    backgroundColor: slideAccent(slide).fg,
    opacity: offset.interpolate({
      inputRange: [(index - 1) * pageWidth, index * pageWidth],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    }),
  });

  return (
    <HStack aria-hidden gap={6} style={styles.row}>
      {slides.map((slide, index) => (
        <View key={index} style={styles.track}>
          <Animated.View
            testID="slide-progress"
            style={[StyleSheet.absoluteFill, fillOf(slide, index)]}
          />
        </View>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: SP.xl },
  track: {
    flex: 1,
    height: 3,
    overflow: 'hidden',
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
});
