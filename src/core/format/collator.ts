let collator: Intl.Collator | undefined;

/** Orders texts by the Mongolian alphabet, in which Ө follows О and Ү follows У. */
export function compareMn(a: string, b: string): number {
  collator ??= new Intl.Collator('mn');
  return collator.compare(a, b);
}

/** A comparer for staff-ordered lists: by `order`, ties by name. */
export function byOrderThenName<Row extends { order?: number; name: string }>(a: Row, b: Row) {
  return (a.order ?? 0) - (b.order ?? 0) || compareMn(a.name, b.name);
}
