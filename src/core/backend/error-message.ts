function textProperty(error: unknown, name: 'code' | 'message'): string {
  const value: unknown = typeof error === 'object' && error !== null && Reflect.get(error, name);
  return typeof value === 'string' ? value : '';
}

/** An error's own message, which may be an SDK's English. Members are shown `failureMessage`. */
export function errorMessage(error: unknown, fallback = 'Алдаа гарлаа.'): string {
  return textProperty(error, 'message') || fallback;
}

/** A failure's code, such as "functions/not-found"; empty when it has none. */
export function errorCode(error: unknown): string {
  return textProperty(error, 'code');
}
