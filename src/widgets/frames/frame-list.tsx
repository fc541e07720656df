import { useCallback, useRef, type RefObject } from 'react';
import { FlatList, type FlatListProps, type ScrollView, type View } from 'react-native';

import { RevealContext, revealIn } from './reveal';
import { useBodyScroll, type BodyScrollOptions } from './use-body-scroll';

type FrameListProps<Item> = BodyScrollOptions &
  Omit<
    FlatListProps<Item>,
    'contentContainerStyle' | 'refreshControl' | keyof BodyScrollOptions
  > & {
    ref?: RefObject<FlatList<Item> | null>;
  };

// A list hands out its scroll view, but the published types say otherwise.
const isScrollView = (node: unknown): node is ScrollView =>
  node instanceof Object && 'scrollTo' in node;

/**
 * The body of a screen as a virtualised list; it goes into a `Page`, or a `Shell` with `fillBody`.
 * Pass `ListHeaderComponent` an element, not a function, or a field in it loses focus as one types.
 */
export function FrameList<Item>({
  accentRole,
  refreshing,
  onRefresh,
  contentStyle,
  ref,
  ...list
}: FrameListProps<Item>) {
  const body = useBodyScroll({ accentRole, refreshing, onRefresh, contentStyle });
  const ownRef = useRef<FlatList<Item>>(null);
  const listRef = ref ?? ownRef;
  const reveal = useCallback(
    (view: View | null) => {
      const scroll = listRef.current?.getNativeScrollRef();
      return revealIn(isScrollView(scroll) ? scroll : null, view);
    },
    [listRef],
  );

  // Views clipped and re-attached while a live list changes are a known source of Android crashes.
  return (
    <RevealContext value={reveal}>
      <FlatList ref={listRef} {...body} removeClippedSubviews={false} {...list} />
    </RevealContext>
  );
}
