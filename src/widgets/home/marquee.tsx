import { useIsFocused } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useReduceMotion } from '@/core/device/reduce-motion';
import { ScrollArea } from '@/design-system';

import { createMarqueeLoop } from './marquee-loop';
import { cellsAround } from './marquee-window';

const FOLLOW_DRIFT_MS = 3000;

/**
 * The layout does not know how far the row has drifted, so a press must survive a miss of any width.
 * A real drag is taken over by the scroll view.
 */
export const CARD_PRESS_RETENTION = { top: 400, bottom: 400, left: Infinity, right: Infinity };

interface MarqueeProps<Item> {
  items: readonly Item[];
  itemWidth: number;
  gap?: number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** `position` counts on through the copies of the list. */
  keyOf: (item: Item, position: number) => string;
}

/**
 * A strip of equally wide items that drifts to the left without a seam and can be scrolled. Of a
 * long list, only the items near the screen are rendered.
 */
export function Marquee<Item>({
  items,
  itemWidth,
  gap = 10,
  renderItem,
  keyOf,
}: MarqueeProps<Item>) {
  const [loop] = useState(createMarqueeLoop);
  const [viewport, setViewport] = useState(0);
  const [scrolledCells, setScrolledCells] = useState(0);
  const [driftedCells, setDriftedCells] = useState(0);
  const reduceMotion = useReduceMotion();
  const focused = useIsFocused();
  const step = itemWidth + gap;
  const loopWidth = items.length * step;
  const animates = !reduceMotion && viewport > 0 && loopWidth > viewport;

  useEffect(() => {
    if (!animates || !focused) return;
    const stop = loop.start(loopWidth);
    const follow = () => setDriftedCells(Math.floor(loop.drift() / step));
    const timer = setInterval(follow, FOLLOW_DRIFT_MS);
    follow();
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [loop, animates, focused, loopWidth, step]);
  useEffect(() => loop.cancelResume, [loop]);

  const copies = animates ? 3 : 1;
  const cells = cellsAround(items, copies, scrolledCells + (animates ? driftedCells : 0));

  function scrolledTo(x: number) {
    loop.scrolledTo(x);
    setScrolledCells(Math.floor(x / step));
  }

  return (
    <ScrollArea
      horizontal
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setViewport(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => scrolledTo(nativeEvent.contentOffset.x)}
      onTouchStart={loop.hold}
      onScrollBeginDrag={loop.hold}
      onTouchEnd={loop.release}
      onTouchCancel={loop.release}
      onScrollEndDrag={loop.release}
      onMomentumScrollEnd={loop.release}
    >
      {/* The native driver keeps a view's last transform, so a row at rest is another view. */}
      <Animated.View
        key={animates ? 'moving' : 'still'}
        style={[
          styles.row,
          { width: copies * loopWidth - gap },
          animates && { transform: [{ translateX: loop.shift }] },
        ]}
      >
        {cells.map(({ item, position, skipped }) => (
          <View
            key={keyOf(item, position)}
            style={{ width: itemWidth, marginLeft: skipped * step, marginRight: gap }}
          >
            {renderItem(item, position % items.length)}
          </View>
        ))}
      </Animated.View>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
