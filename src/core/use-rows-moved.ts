import { useState } from 'react';

import { AIM_MS } from './screen-hold';
import { useSettled } from './use-settled';

/**
 * True for half a second after one row has taken another's place. A tap that was meant for the first
 * row would land on that one, so row actions ignore presses meanwhile. `top` is where the rows begin,
 * if what stands above them can come and go.
 */
export function useRowsMoved(keys: readonly string[], top?: number): boolean {
  const [seen, setSeen] = useState({ keys, top, moves: 0 });

  const pushed = seen.top !== undefined && seen.top !== top;
  const moved =
    pushed || seen.keys.some((key, index) => index < keys.length && keys[index] !== key);
  if (moved || keys.length !== seen.keys.length || top !== seen.top) {
    setSeen({ keys, top, moves: seen.moves + (moved ? 1 : 0) });
  }

  return useSettled(seen.moves, AIM_MS) !== seen.moves;
}
