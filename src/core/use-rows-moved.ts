import { useEffect, useState } from 'react';

const SETTLE_MS = 500;

/**
 * True for half a second after one row has taken another's place. A second tap that was meant for
 * the first row would land on that one, so row actions ignore presses meanwhile.
 */
export function useRowsMoved(keys: readonly string[]): boolean {
  const [seen, setSeen] = useState({ keys, moves: 0 });
  const [settledMoves, setSettledMoves] = useState(0);

  const moved = seen.keys.some((key, index) => index < keys.length && keys[index] !== key);
  if (moved || keys.length !== seen.keys.length) {
    setSeen({ keys, moves: seen.moves + (moved ? 1 : 0) });
  }

  const { moves } = seen;
  useEffect(() => {
    if (moves === 0) return;
    const timer = setTimeout(() => setSettledMoves(moves), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [moves]);

  return moves !== settledMoves;
}
