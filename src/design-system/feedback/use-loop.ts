import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { useNativeDriver } from '@/core/device/native-driver';

/** A value that runs from 0 to 1 over and over while the component is shown. */
export function useLoop(duration: number, easing: EasingFunction): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, duration, easing]);

  return progress;
}
