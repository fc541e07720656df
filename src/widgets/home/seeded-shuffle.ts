/** Mulberry32: numbers in [0, 1) that follow from the seed alone. */
function randomFrom(seed: number): () => number {
  let state = Math.floor(seed * 0xffffffff) >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** A shuffled copy. The same seed, in [0, 1), always gives the same order. */
export function seededShuffle<Item extends object>(items: readonly Item[], seed: number): Item[] {
  const random = randomFrom(seed);
  const shuffled = [...items];
  for (let i = shuffled.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    const [last, drawn] = [shuffled[i], shuffled[j]];
    if (last && drawn) [shuffled[i], shuffled[j]] = [drawn, last];
  }
  return shuffled;
}
