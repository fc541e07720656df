/** The rows under their keys, both in the order in which they come. */
export function groupBy<Row, Key>(rows: readonly Row[], keyOf: (row: Row) => Key) {
  const groups = new Map<Key, [Row, ...Row[]]>();
  for (const row of rows) {
    const key = keyOf(row);
    const group = groups.get(key);
    if (group) group.push(row);
    else groups.set(key, [row]);
  }
  return groups;
}

/** Runs of neighbouring rows that share a key. A key that comes back later starts a new run. */
export function runsOf<Row, Key>(rows: readonly Row[], keyOf: (row: Row) => Key) {
  const runs: { key: Key; rows: [Row, ...Row[]] }[] = [];
  for (const row of rows) {
    const key = keyOf(row);
    const last = runs.at(-1);
    if (last && last.key === key) last.rows.push(row);
    else runs.push({ key, rows: [row] });
  }
  return runs;
}
