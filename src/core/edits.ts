/**
 * A record with some of its fields changed, as a form holds it. Every other field follows the record,
 * so that a save undoes nobody's change.
 */
export interface Edits<Values> {
  /** The live record, as it was last seen. */
  seen: Values;
  /** The record before the changes. It can be newer than `seen`, since a live read may lag behind. */
  base: Values;
  values: Values;
}

/** A form as it opens: with the live record, or with a newer state of it until that moves on. */
export const editsOf = <Values>(seen: Values, base = seen): Edits<Values> => ({
  seen,
  base,
  values: base,
});

/** The same changes, over the live record as it is now. */
export function followed<Values extends object>(edits: Edits<Values>, live: Values): Edits<Values> {
  if (same(live, edits.seen)) return edits;
  return { seen: live, base: live, values: changesOver(live, edits) };
}

/**
 * The latest record with the changes of a form, which win over those made elsewhere. A list whose rows
 * have ids is changed row by row: what was added, removed, moved or changed in it elsewhere stays.
 */
export function changesOver<Values extends object>(
  latest: Values,
  { base, values }: Pick<Edits<Values>, 'base' | 'values'>,
): Values {
  const names = Object.keys({ ...latest, ...values });
  const valueOf = (name: string) =>
    changeOver(Reflect.get(latest, name), Reflect.get(base, name), Reflect.get(values, name));
  return Object.fromEntries(names.map((name) => [name, valueOf(name)])) as Values;
}

function changeOver(latest: unknown, base: unknown, value: unknown): unknown {
  if (same(base, value)) return latest;
  const [theirs, old, own] = [rowsById(latest), rowsById(base), rowsById(value)];
  return theirs && old && own ? rowsOver(theirs, old, own) : value;
}

type Rows = ReadonlyMap<unknown, object>;

function rowsOver(theirs: Rows, old: Rows, own: Rows): object[] {
  const ordered = !same(
    idsOf(own),
    idsOf(old, own).filter((id) => own.has(id)),
  );
  return (ordered ? idsOf(own, theirs) : idsOf(theirs, own)).flatMap((id) => {
    const [latest, base, values] = [theirs.get(id), old.get(id), own.get(id)];
    if (latest && values) return changesOver(latest, { base: base ?? {}, values });
    // Added or changed on one side, and unknown to the other or removed there.
    if (values) return same(base, values) ? [] : values;
    return latest && !base ? latest : [];
  });
}

const idsOf = (...lists: Rows[]) => [...new Set(lists.flatMap((rows) => [...rows.keys()]))];

/** Null for what can only be changed as a whole. */
function rowsById(value: unknown): Rows | null {
  if (!Array.isArray(value)) return null;
  const rows = new Map(value.map((row: unknown) => [Reflect.get(Object(row), 'id'), Object(row)]));
  return rows.size === value.length && !rows.has(undefined) ? rows : null;
}

const same = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);
