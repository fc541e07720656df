/** "#3f917": how a record's id is shown to people. */
export const shortId = (id: string): string => `#${id.slice(0, 5)}`;
