import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { measureView } from '@/core/measure-view';
import { useJustChanged, useWindowChange } from '@/core/screen-hold';
import { Pane } from '@/design-system/sheets/pane';
import { RADIUS, TOKENS } from '@/design-system/theme';

import type { Tour, TourView } from './create-tour';
import { TourCard } from './tour-card';
import { cardPosition, dimPanes, spotlightOf } from './tour-geometry';

/** Dims the window around the step's target and places the card beside it. */
export function TourOverlay({ tour, view }: { tour: Tour; view: TourView }) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const layer = useRef<View>(null);
  useWindowChange();
  const changed = useJustChanged();
  const [origin, setOrigin] = useState({ x: 0, y: 0 });
  const [cardHeight, setCardHeight] = useState(0);

  // Android may count window coordinates from under the status bar, which the layer covers too.
  const locateLayer = () => void measureView(layer.current).then((rect) => rect && setOrigin(rect));
  const target = { ...view.rect, x: view.rect.x - origin.x, y: view.rect.y - origin.y };

  return (
    <View
      ref={layer}
      aria-disabled={changed || undefined}
      onLayout={locateLayer}
      style={styles.layer}
    >
      {Object.entries(dimPanes(target)).map(([side, frame]) => (
        <Pane key={side} onPress={tour.next} style={[styles.pane, frame]} />
      ))}
      <View style={[styles.ring, spotlightOf(target)]} />
      <View
        role="dialog"
        aria-label={view.text}
        onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
        style={[
          styles.card,
          cardPosition(target, cardHeight, window, insets),
          // Its place depends on its height: shown any sooner, it would jump from under a finger.
          cardHeight === 0 && styles.unplaced,
        ]}
      >
        <TourCard tour={tour} view={view} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  pane: { position: 'absolute', backgroundColor: 'rgba(26,26,26,0.82)' },
  ring: {
    position: 'absolute',
    borderRadius: RADIUS.lg,
    borderWidth: 2,
    borderColor: TOKENS.card,
    pointerEvents: 'none',
  },
  card: {
    position: 'absolute',
    gap: 10,
    padding: 16,
    borderRadius: RADIUS.lg,
    backgroundColor: TOKENS.card,
  },
  unplaced: { opacity: 0, pointerEvents: 'none' },
});
