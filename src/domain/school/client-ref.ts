/** Names one recording. Every try sends the same one, so that a lost response never pays twice. */
export function newClientRef(): string {
  return `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;
}
