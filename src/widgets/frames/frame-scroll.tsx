import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useBodyScroll, type BodyScrollOptions } from './use-body-scroll';

type FrameScrollProps = BodyScrollOptions &
  Omit<ScrollViewProps, 'contentContainerStyle' | 'refreshControl'> & { ref?: Ref<ScrollView> };

/** The scrolling body of a screen, centred within the content width. */
export function FrameScroll({
  accentRole,
  refreshing,
  onRefresh,
  contentStyle,
  ...scroll
}: FrameScrollProps) {
  const body = useBodyScroll({ accentRole, refreshing, onRefresh, contentStyle });
  return <ScrollView {...body} {...scroll} />;
}
