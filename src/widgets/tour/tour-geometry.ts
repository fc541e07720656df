import type { Rect } from '@/core/measure-view';
import { MAX_W } from '@/design-system/theme/tokens';

const SPOTLIGHT_MARGIN = 6;
const CARD_GAP = 12;

/** The lit area: the target and a small margin around it. */
export function spotlightOf({ x, y, width, height }: Rect) {
  return {
    left: x - SPOTLIGHT_MARGIN,
    top: y - SPOTLIGHT_MARGIN,
    width: width + 2 * SPOTLIGHT_MARGIN,
    height: height + 2 * SPOTLIGHT_MARGIN,
  };
}

/** The four panes that dim everything but the spotlight, leaving the target itself usable. */
export function dimPanes(target: Rect) {
  const { left, top, width, height } = spotlightOf(target);
  const beside = { top: Math.max(0, top), height };
  return {
    above: { top: 0, left: 0, right: 0, height: Math.max(0, top) },
    below: { top: top + height, left: 0, right: 0, bottom: 0 },
    left: { ...beside, left: 0, width: Math.max(0, left) },
    right: { ...beside, left: left + width, right: 0 },
  };
}

/** The card stands under the spotlight where it fits, else above it, inside the safe area. */
export function cardPosition(
  target: Rect,
  height: number,
  window: { width: number; height: number },
  insets: { top: number; bottom: number },
) {
  const spotlight = spotlightOf(target);
  const side = Math.max(16, Math.round((window.width - MAX_W.sheet) / 2));
  const below = spotlight.top + spotlight.height + CARD_GAP;
  const lowest = window.height - insets.bottom - CARD_GAP - height;
  // A target below the fold must not take the card, and its buttons, off the screen.
  const above = Math.min(spotlight.top - CARD_GAP - height, lowest);
  const top = below < lowest ? below : Math.max(insets.top + CARD_GAP, above);
  return { top, left: side, right: side };
}
