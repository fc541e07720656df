import { useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { measureView } from './measure-view';
import { useTour } from './use-tour';

interface TourStepProps {
  name: string;
  order: number;
  /** Already translated. */
  text: string;
  children: ReactNode;
}

/** Marks its children as a stop of the guided tour. */
export function TourStep({ name, order, text, children }: TourStepProps) {
  const { register } = useTour();
  const target = useRef<View>(null);

  useEffect(
    () => register({ name, order, text, measure: () => measureView(target.current) }),
    [register, name, order, text],
  );

  return (
    <View ref={target} collapsable={false}>
      {children}
    </View>
  );
}
