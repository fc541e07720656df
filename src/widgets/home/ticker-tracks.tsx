import { useIsFocused } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, type LayoutChangeEvent } from 'react-native';

import { useNativeDriver } from '@/core/device/native-driver';
import { HStack, ScrollArea } from '@/design-system';

const UNITS_PER_SECOND = 42;
const STEP_MS = 4000;

interface TrackProps {
  items: ReactNode[];
}

/** Runs the items across the track without end. */
export function MovingTrack({ items }: TrackProps) {
  const focused = useIsFocused();
  const [shift] = useState(() => new Animated.Value(0));
  const [trackWidth, setTrackWidth] = useState(0);
  const [listWidth, setListWidth] = useState(0);

  useEffect(() => {
    if (!focused || listWidth === 0) return;
    shift.setValue(0);
    const loop = Animated.loop(
      Animated.timing(shift, {
        toValue: -listWidth,
        duration: (listWidth / UNITS_PER_SECOND) * 1000,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [shift, focused, listWidth]);

  const copies = listWidth > 0 ? Math.max(2, Math.ceil(trackWidth / listWidth) + 1) : 2;
  const measureList = ({ nativeEvent }: LayoutChangeEvent) =>
    setListWidth(nativeEvent.layout.width);

  return (
    // Only a scroll view lets its content grow past its own width.
    <ScrollArea
      horizontal
      scrollEnabled={false}
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      <Animated.View style={[styles.copies, { transform: [{ translateX: shift }] }]}>
        {Array.from({ length: copies }, (_, copy) => (
          <HStack key={copy} aria-hidden={copy > 0} onLayout={copy === 0 ? measureList : undefined}>
            {items}
          </HStack>
        ))}
      </Animated.View>
    </ScrollArea>
  );
}

/** Shows the items one at a time, for people who have asked for less motion. */
export function SteppingTrack({ items }: TrackProps) {
  const focused = useIsFocused();
  const [index, setIndex] = useState(0);
  const count = items.length;

  useEffect(() => {
    if (!focused) return;
    const timer = setInterval(() => setIndex((shown) => (shown + 1) % count), STEP_MS);
    return () => clearInterval(timer);
  }, [focused, count]);

  return <HStack style={[styles.track, styles.stepping]}>{items[index % count]}</HStack>;
}

const styles = StyleSheet.create({
  track: { flex: 1, alignSelf: 'stretch', pointerEvents: 'none' },
  copies: { flexDirection: 'row' },
  stepping: { paddingLeft: 10, overflow: 'hidden' },
});
