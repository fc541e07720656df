let collator: Intl.Collator | undefined;

/** Orders texts by the Mongolian alphabet, in which Ө follows О and Ү follows У. */
export function compareMn(a: string, b: string): number {
  collator ??= new Intl.Collator('mn');
  return collator.compare(a, b);
}

interface Ordered {
  order?: number;
}

/** A comparer for staff-ordered lists. */
export const byOrder = (a: Ordered, b: Ordered) => (a.order ?? 0) - (b.order ?? 0);

/** As `byOrder`, ties by name. */
export function byOrderThenName<Row extends Ordered & { name: string }>(a: Row, b: Row) {
  return byOrder(a, b) || compareMn(a.name, b.name);
}

/** As `byOrder`, ties by title. */
export function byOrderThenTitle<Row extends Ordered & { title: string }>(a: Row, b: Row) {
  return byOrder(a, b) || compareMn(a.title, b.title);
}
