import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, type ViewProps } from 'react-native';

export interface MotionProps extends ViewProps {
  /** What each property passes through, evenly spread over a run. */
  through: { opacity?: number[]; scale?: number[]; translateX?: number[]; rotate?: string[] };
  duration: number;
  easing: EasingFunction;
  /** Runs over and over while it is shown, instead of once. */
  endless?: boolean;
}

/** A view that moves by itself, off the thread that runs the app. */
export function Motion({
  through: { opacity, scale, translateX, rotate },
  duration,
  easing,
  endless = false,
  style,
  ...view
}: MotionProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing,
      useNativeDriver: true,
      isInteraction: false,
    });
    const motion = endless ? Animated.loop(run) : run;
    motion.start();
    return () => motion.stop();
  }, [progress, duration, easing, endless]);

  const pass = (values: number[] | string[]) =>
    progress.interpolate({
      inputRange: values.map((_, index) => index / (values.length - 1)),
      outputRange: values,
    });
  const transform = [
    translateX && { translateX: pass(translateX) },
    rotate && { rotate: pass(rotate) },
    scale && { scale: pass(scale) },
  ].filter((move) => move !== undefined);
  return (
    <Animated.View {...view} style={[style, { opacity: opacity && pass(opacity), transform }]} />
  );
}
