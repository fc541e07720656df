/**
 * A table's own entry for a stored text. A plain index would return "constructor" with a function.
 */
export function lookup<Value>(
  table: Readonly<Record<string, Value>>,
  key: string | null | undefined,
): Value | undefined {
  return typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined;
}
