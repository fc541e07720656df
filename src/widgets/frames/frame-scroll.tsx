import { useCallback, useRef, type RefObject } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';

import { RevealContext, revealIn } from './reveal';
import { useBodyScroll, type BodyScrollOptions } from './use-body-scroll';

type FrameScrollProps = BodyScrollOptions &
  Omit<ScrollViewProps, 'contentContainerStyle' | 'refreshControl'> & {
    ref?: RefObject<ScrollView | null>;
  };

/** The scrolling body of a screen, centred within the content width. */
export function FrameScroll({
  accentRole,
  refreshing,
  onRefresh,
  contentStyle,
  ref,
  ...scroll
}: FrameScrollProps) {
  const body = useBodyScroll({ accentRole, refreshing, onRefresh, contentStyle });
  const ownRef = useRef<ScrollView>(null);
  const scrollRef = ref ?? ownRef;
  const reveal = useCallback((view: View | null) => revealIn(scrollRef.current, view), [scrollRef]);

  return (
    <RevealContext value={reveal}>
      <ScrollView ref={scrollRef} {...body} {...scroll} />
    </RevealContext>
  );
}
