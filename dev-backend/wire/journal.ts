/** What the server has seen since its last reset. */
export const journal = {
  calls: new Array<{ name: string; args: unknown; uid: string | undefined }>(),
  requests: new Array<URL>(),
  /** Failures of the server itself, as opposed to refusals. */
  defects: new Array<string>(),
};

export function reportDefect(error: unknown): void {
  journal.defects.push(error instanceof Error ? (error.stack ?? error.message) : String(error));
  console.error('[dev backend]', error);
}
