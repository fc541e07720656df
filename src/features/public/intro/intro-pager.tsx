/*
 * Shows slides as full-width pages that can be swiped or stepped through with a button. `usePager`
 * holds the position: its `offset` drives the progress bars, and its `index` decides whether the
 * button moves on or finishes. The caller supplies the slides and is told only of the end, through
 * `onFinish`.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useT } from '@/core/language/use-t';
import { HStack, IconArrowRight, Logo, Tap, TextLink } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';

import { LanguageSwitch } from './language-switch';
import { ProgressBars } from './progress-bars';
import { SlideArt } from './slide-art';
import type { IntroSlide } from './slides';
import { usePager } from './use-pager';

interface IntroPagerProps {
  slides: readonly IntroSlide[];
  /** Called on a skip, and by the button of the last slide. */
  onFinish: () => void;
  showLanguageToggle?: boolean;
}

/** A full-screen slide show. */
export function IntroPager({ slides, onFinish, showLanguageToggle }: IntroPagerProps) {
  const t = useT();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Zero until the first layout, and pages go without a fixed height until then. Afterwards each
  // page gets the scroll view's measured height, which is what lets its content be centred
  // vertically.
  const [height, setHeight] = useState(0);
  // `realign` is tied to the content size, which changes with the window's width. Three pages 400
  // wide make 1200; at 800 wide they make 2400, and an offset of 400 that used to be the second
  // page then falls halfway through the first.
  const { scrollRef, offset, index, onScroll, realign, next } = usePager(width);
  // A single slide gets no progress bars and can't be scrolled.
  const several = slides.length > 1;
  // With five slides this turns true at index 4. With none it is 0 >= -1, also true, so the button
  // still finishes instead of looking for a next page.
  const last = index >= slides.length - 1;

  // The screen has no side padding, because `pagingEnabled` snaps by the scroll view's width and
  // each page is as wide as the window. The top bar, the pages and the button bring their own
  // horizontal spacing instead.
  return (
    <View style={[styles.screen, { paddingBottom: bottom + SP.xl }]}>
      <HStack justify="space-between" style={styles.topBar}>
        <Logo size={32} />
        <HStack gap={SP.lg}>
          {last ? null : (
            <TextLink label={t('Алгасах')} color={TOKENS.inkMuted} onPress={onFinish} />
          )}
          {showLanguageToggle ? <LanguageSwitch /> : null}
        </HStack>
      </HStack>
      {several ? <ProgressBars slides={slides} offset={offset} pageWidth={width} /> : null}

      <Animated.ScrollView
        ref={scrollRef}
        horizontal
        pagingEnabled
        scrollEnabled={several}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={realign}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.pages}
      >
        {slides.map((slide, position) => (
          <View key={position} style={[styles.page, { width }, height > 0 && { height }]}>
            <SlideArt slide={slide} />
            <View style={styles.texts}>
              <Text accessibilityRole="header" style={styles.title}>
                {t(slide.title)}
              </Text>
              <Text style={styles.body}>{t(slide.body)}</Text>
            </View>
          </View>
        ))}
      </Animated.ScrollView>

      <Tap
        onPress={() => (last ? onFinish() : next())}
        pressedStyle={styles.pressed}
        style={styles.button}
      >
        <Text style={styles.buttonLabel}>{t(last ? 'Эхлэх' : 'Цааш')}</Text>
        <IconArrowRight size={18} color={TOKENS.onBrand} />
      </Tap>
    </View>
  );
}

/**
 * The minimum heights keep things still between slides: the top bar doesn't depend on the skip
 * link, which goes away on the last slide, and art above a short text sits level with art above a
 * longer one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TOKENS.bg },
  topBar: { minHeight: 56, paddingHorizontal: SP.xl },
  pages: { flex: 1 },
  page: { alignItems: 'center', justifyContent: 'center', gap: 32, paddingHorizontal: SP.xxl },
  texts: { minHeight: 150, alignSelf: 'stretch', alignItems: 'center', gap: SP.md },
  title: font(23, '700', TOKENS.ink, { lineHeight: 29, letterSpacing: -0.5, textAlign: 'center' }),
  body: font(14.5, '400', TOKENS.inkMuted, { maxWidth: 340, lineHeight: 22, textAlign: 'center' }),
  button: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.sm,
    marginHorizontal: SP.xl,
    borderRadius: RADIUS.lg,
    backgroundColor: TOKENS.brand,
  },
  pressed: { backgroundColor: TOKENS.brandPressed },
  buttonLabel: font(15.5, '600', TOKENS.onBrand),
});
