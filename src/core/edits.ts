/**
 * A record with some of its fields changed, as a form holds it. Every other field follows the record,
 * so that a save undoes nobody's change.
 */
export interface Edits<Values> {
  /** The live record that the form has followed up to now. */
  seen: unknown;
  /** The record's values without the changes. They are newer than `seen` while the live read lags. */
  base: Values;
  values: Values;
}

/** A form without changes. It shows these values until the live record moves on. */
export const unchanged = <Values>(seen: unknown, values: Values): Edits<Values> => ({
  seen,
  base: values,
  values,
});

type Changes<Values> = Pick<Edits<Values>, 'base' | 'values'>;

/** What becomes of a form's changes when its record has been changed elsewhere. */
export type Merge<Values> = (latest: Values, changes: Changes<Values>) => Values;

/** The same changes, over the live record as it is now. */
export function followed<Row, Values extends object>(
  edits: Edits<Values>,
  live: Row,
  valuesOf: (row: Row) => Values,
  merge: Merge<Values> = changesOver,
): Edits<Values> {
  if (same(live, edits.seen)) return edits;
  const base = valuesOf(live);
  return { seen: live, base, values: merge(base, edits) };
}

/** The latest record's values with the changes of a form, which win over those made elsewhere. */
export function changesOver<Values extends object>(
  latest: Values,
  { base, values }: Changes<Values>,
): Values {
  const names = Object.keys({ ...latest, ...values });
  const valueOf = (name: string) =>
    changeOver(Reflect.get(latest, name), Reflect.get(base, name), Reflect.get(values, name));
  return Object.fromEntries(names.map((name) => [name, valueOf(name)])) as Values;
}

/** The latest record's values alone. Two people's changes to a legal text must not make up a third. */
export const latestAlone = <Values>(latest: Values, { base, values }: Changes<Values>) =>
  same(latest, base) ? values : latest;

/** A list whose rows have ids is changed row by row. */
function changeOver(latest: unknown, base: unknown, value: unknown): unknown {
  if (same(base, value)) return latest;
  const [theirs, old, own] = [rowsById(latest), rowsById(base), rowsById(value)];
  if (!theirs || !old || !own) return value;

  // What one side has added stays, and what one side has removed is gone, whatever the other did.
  const stays = (id: string) => (theirs.has(id) && own.has(id)) || !old.has(id);
  const rowOf = (id: string) =>
    changesOver(theirs.get(id) ?? {}, { base: old.get(id) ?? {}, values: own.get(id) ?? {} });
  const theirOrder = hasMoved(theirs, old) && !hasMoved(own, old);
  const rows = new Map(theirOrder ? [...theirs, ...own] : [...own, ...theirs]);
  return [...rows.keys()].filter(stays).map(rowOf);
}

type Rows = ReadonlyMap<string, object>;

const idsIn = (rows: Rows, others: Rows) => [...rows.keys()].filter((id) => others.has(id));
const hasMoved = (rows: Rows, old: Rows) => !same(idsIn(rows, old), idsIn(old, rows));

/** Null for what can only be changed as a whole. Of rows with the same id, each counts by its turn. */
function rowsById(value: unknown): Rows | null {
  if (!Array.isArray(value)) return null;
  const ids = value.map((row: unknown): unknown => Reflect.get(Object(row), 'id'));
  if (ids.includes(undefined)) return null;
  const turn = (index: number) => ids.slice(0, index).filter((id) => id === ids[index]).length;
  return new Map(value.map((row: object, index) => [`${turn(index)} ${ids[index]}`, row]));
}

const same = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);
