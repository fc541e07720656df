import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type EasingFunction } from 'react-native';

import type { MotionProps } from './motion';

const SAMPLES = 20;

const cssEasing = (easing: EasingFunction) =>
  `linear(${Array.from({ length: SAMPLES + 1 }, (_, index) => easing(index / SAMPLES))})`;

/** The browser moves the view. React Native's animations would run on its main thread. */
export function Motion({ through, duration, easing, endless, ...view }: MotionProps) {
  const ref = useRef<View>(null);

  const start = useEffectEvent(() => {
    if (!(ref.current instanceof HTMLElement)) return undefined;
    const { translateX = [], ...frames } = through;
    return ref.current.animate(
      { ...frames, translate: translateX.map((x) => `${x}px`) },
      { duration, easing: cssEasing(easing), iterations: endless ? Infinity : 1 },
    );
  });
  useEffect(() => {
    const motion = start();
    return () => motion?.cancel();
  }, []);

  return <View {...view} ref={ref} />;
}
