import { createContext, use, useEffect, useRef } from 'react';
import { View, type ScrollView, type ViewProps } from 'react-native';

import { measureView, type Rect } from '@/core/measure-view';
import { SP } from '@/design-system/theme';

// Both platforms have this method, but the published types lack it.
declare module 'react-native' {
  interface ScrollView {
    getInnerViewRef(): View | null;
  }
}

const MARGIN = SP.md;

const bottomOf = ({ y, height }: Rect) => y + height;

/** The shortest scroll that shows all of the target, or its top if it is taller than the viewport. */
function distanceTo(target: Rect, viewport: Rect, content: Rect) {
  const toTop = target.y - MARGIN - viewport.y;
  const toBottom = bottomOf(target) + MARGIN - bottomOf(viewport);
  const wanted = Math.min(toTop, Math.max(0, toBottom));
  return Math.max(content.y - viewport.y, Math.min(wanted, bottomOf(content) - bottomOf(viewport)));
}

/** Scrolls a view into sight and returns its new place, which Android could not measure yet. */
export async function revealIn(scroll: ScrollView | null, view: View | null) {
  const [target, viewport, content] = await Promise.all(
    [view, scroll?.getNativeScrollRef(), scroll?.getInnerViewRef()].map(measureView),
  );
  if (!target || !viewport || !content) return target ?? null;

  const distance = distanceTo(target, viewport, content);
  if (distance) scroll?.scrollTo({ y: viewport.y - content.y + distance, animated: false });
  return { ...target, y: target.y - distance };
}

/** Provided by `FrameScroll` and `FrameList`. Outside them the view is only measured. */
export const RevealContext =
  createContext<(view: View | null) => Promise<Rect | null>>(measureView);

/** A view that scrolls into sight whenever `on` takes a new, truthy value. */
export function Reveal({ on, ...props }: ViewProps & { on: unknown }) {
  const reveal = use(RevealContext);
  const view = useRef<View>(null);

  useEffect(() => {
    if (on) void reveal(view.current);
  }, [on, reveal]);

  return <View ref={view} collapsable={false} {...props} />;
}
