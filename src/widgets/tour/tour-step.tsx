import { use, useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { RevealContext } from '@/widgets/frames/reveal';

import { useTour } from './use-tour';

interface TourStepProps {
  name: string;
  order: number;
  /** Already translated. */
  text: string;
  children: ReactNode;
}

/** Marks its children as a stop of the guided tour, which scrolls to them if it has to. */
export function TourStep({ name, order, text, children }: TourStepProps) {
  const { register } = useTour();
  const reveal = use(RevealContext);
  const target = useRef<View>(null);

  useEffect(
    () => register({ name, order, text, measure: () => reveal(target.current) }),
    [register, name, order, text, reveal],
  );

  return (
    <View ref={target} collapsable={false}>
      {children}
    </View>
  );
}
