import { LONG_TEXTS } from './long-texts';
import { TABLES } from './tables';

/**
 * The English of the members' texts, keyed by its exact Mongolian. A key ending in "#1" holds the
 * singular; an empty value drops a word that English has no use for.
 */
export const EN: Readonly<Record<string, string>> = Object.assign(
  Object.fromEntries(LONG_TEXTS.map(({ mn, en }) => [mn, en])),
  ...TABLES,
);
