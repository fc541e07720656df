/** "#3f917": how a record's id is shown to people. */
export const shortId = (id: string, length = 5): string => `#${id.slice(0, length)}`;
