/** The chip that keeps every row. */
export const ALL = { value: 'all', label: 'Бүгд' };

/** A chip for each status of a table, in the table's order. */
export const statusChips = (looks: Record<string, { label: string }>) =>
  Object.entries(looks).map(([value, { label }]) => ({ value, label }));
