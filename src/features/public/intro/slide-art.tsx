/*
 * Draws the picture of a slide inside a tinted square. `SlideArt` works out the side from the
 * window and hands it to `Art`, which fills the square with a framed screenshot, an image, or an
 * icon within rings. Rings and icon scale with the side.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { RADIUS, TOKENS, withAlpha } from '@/design-system/theme';

import { slideAccent, type IntroSlide } from './slides';

/**
 * `share` is the ring's diameter as a part of the square's side. It is also the React key, so the
 * values must differ.
 */
const RINGS = [
  { share: 0.78, opacity: 0.14 },
  { share: 0.54, opacity: 0.22 },
];

/** The tinted square above a slide's text. */
export function SlideArt({ slide }: { slide: IntroSlide }) {
  const { width, height } = useWindowDimensions();
  // The tightest limit wins. A window of 400 by 800 gives 232, 240 and 260, so the side is 232; at
  // 1000 by 800 the height decides, with 240.
  const side = Math.min(0.58 * width, 0.3 * height, 260);
  const box = { width: side, height: side, backgroundColor: slideAccent(slide).soft };

  return (
    <View aria-hidden style={[styles.box, box]}>
      <Art slide={slide} side={side} />
    </View>
  );
}

function Art({ slide, side }: { slide: IntroSlide; side: number }) {
  // The icon is renamed because JSX takes a lower-case tag for a built-in element.
  const { shot, image, icon: Glyph } = slide;
  const { fg } = slideAccent(slide);

  if (shot) {
    return (
      <View style={[styles.phone, { borderColor: withAlpha(fg, 0.28) }]}>
        <Image source={shot} contentPosition="top" style={StyleSheet.absoluteFill} />
      </View>
    );
  }
  if (image) return <Image source={image} style={StyleSheet.absoluteFill} />;

  // A slide with no art at all still gets the rings.
  return (
    <>
      {RINGS.map(({ share, opacity }) => (
        <View
          key={share}
          style={[styles.ring, { width: share * side, borderColor: fg, opacity }]}
        />
      ))}
      {Glyph ? <Glyph size={Math.round(0.3 * side)} color={fg} strokeWidth={1.6} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 34 },
  phone: {
    height: '92%',
    aspectRatio: 0.48,
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    backgroundColor: TOKENS.card,
  },
  ring: { position: 'absolute', aspectRatio: 1, borderRadius: RADIUS.pill, borderWidth: 1.5 },
});
