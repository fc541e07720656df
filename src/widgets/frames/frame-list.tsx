import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { useBodyScroll, type BodyScrollOptions } from './use-body-scroll';

type FrameListProps<Item> = BodyScrollOptions &
  Omit<
    FlatListProps<Item>,
    'contentContainerStyle' | 'refreshControl' | keyof BodyScrollOptions
  > & {
    ref?: Ref<FlatList<Item>>;
  };

/**
 * The body of a screen as a virtualised list; it goes into a `Page`, or a `Shell` with `fillBody`.
 * Pass `ListHeaderComponent` an element, not a function, or a field in it loses focus as one types.
 */
export function FrameList<Item>({
  accentRole,
  refreshing,
  onRefresh,
  contentStyle,
  ...list
}: FrameListProps<Item>) {
  const body = useBodyScroll({ accentRole, refreshing, onRefresh, contentStyle });
  // Views clipped and re-attached while a live list changes are a known source of Android crashes.
  return <FlatList {...body} removeClippedSubviews={false} {...list} />;
}
