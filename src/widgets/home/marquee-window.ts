const BEHIND = 6;
const AHEAD = 14;

interface Cell<Item> {
  item: Item;
  /** Counts on through the copies of the list. */
  position: number;
  /** How many undrawn cells lie between this one and the one before. */
  skipped: number;
}

/**
 * The cells worth render while cell `first` is at the left edge. An item is rendered in every copy,
 * so that it is already there when the row jumps back by a lap.
 */
export function cellsAround<Item>(items: readonly Item[], copies: number, first: number) {
  const count = items.length;
  const cells: Cell<Item>[] = [];
  for (let copy = 0; copy < copies; copy += 1) {
    items.forEach((item, index) => {
      if ((((index - first + BEHIND) % count) + count) % count > BEHIND + AHEAD) return;
      const position = copy * count + index;
      cells.push({ item, position, skipped: position - (cells.at(-1)?.position ?? -1) - 1 });
    });
  }
  return cells;
}
