import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type ScrollView } from 'react-native';

import { useNativeDriver } from '@/core/device/native-driver';

/** A browser reports no end of a swipe, so a pause this long on a page boundary counts as one. */
const REST_MS = 100;

/** Follows a horizontal scroll of whole pages: its offset on every frame, its index when at rest. */
export function usePager(pageWidth: number) {
  const scrollRef = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [index, setIndex] = useState(0);

  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver,
      }),
    [offset],
  );

  useEffect(() => {
    let rest: ReturnType<typeof setTimeout> | undefined;
    const listener = offset.addListener(({ value }) => {
      clearTimeout(rest);
      const page = Math.round(value / pageWidth);
      if (Math.abs(value - page * pageWidth) < 1) rest = setTimeout(() => setIndex(page), REST_MS);
    });
    return () => {
      clearTimeout(rest);
      offset.removeListener(listener);
    };
  }, [offset, pageWidth]);

  /** Keeps the current page in view once the pages have been laid out at a new width. */
  function realign() {
    scrollRef.current?.scrollTo({ x: index * pageWidth, animated: false });
  }

  function next() {
    setIndex(index + 1);
    scrollRef.current?.scrollTo({ x: (index + 1) * pageWidth, animated: true });
  }

  return { scrollRef, offset, index, onScroll, realign, next };
}
