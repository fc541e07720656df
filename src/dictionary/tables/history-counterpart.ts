/**
 * Gives the English for the single label that names the depositing side, keyed by the exact
 * Mongolian word.
 */
export const HISTORY_COUNTERPART = {
  Тушаагч: 'Depositor',
};
