/** The first letters of the first two words, or the first two letters of a single word. */
export function initialsOf(name?: string | null, fallback = '?'): string {
  // Split by code point, so that a name that starts with an emoji keeps it whole.
  const [first, second] = (name?.match(/\S+/g) ?? []).map((word) => Array.from(word));
  if (!first) return fallback;
  return (second ? [first[0], second[0]] : first.slice(0, 2)).join('').toUpperCase();
}
