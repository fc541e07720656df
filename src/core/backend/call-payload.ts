function isPlainObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null && value.constructor === Object;
}

/** The SDK sends `undefined` as `null`, which the server would take for a value. */
export function withoutUndefined(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutUndefined);
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, entry]) => entry !== undefined)
      .map(([key, entry]) => [key, withoutUndefined(entry)]),
  );
}

/** What the SDK writes when the response has no message, or is not the server's at all. */
const SDK_TEXT = /^(Backend error status: |Unknown backend error status: |Response is )/;

/**
 * The server's own message in a failed call. The SDK appends the HTTP status to it, and puts the
 * bare code ("internal") in its place when no response came, which is nothing to show a user.
 */
export function serverMessage(code: string, message: string): string {
  const text = message.replace(/ \[\d+\]$/, '');
  const isBareCode = `functions/${text.toLowerCase().replaceAll('_', '-')}` === code;
  return isBareCode || SDK_TEXT.test(text) ? '' : text;
}
