/** A browser's back button belongs to its history. */
export function onBackKey(_take: () => boolean): () => void {
  return () => {};
}
