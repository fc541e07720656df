/** Whether any of the texts holds the trimmed search text, ignoring case. A blank search matches. */
export function matchesText(search: string, ...texts: (string | null | undefined)[]): boolean {
  const needle = search.trim().toLowerCase();
  return needle === '' || texts.some((text) => text?.toLowerCase().includes(needle));
}
