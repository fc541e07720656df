import { longTextsIn } from './long-text';
import * as agreements from './operator/agreements';
import * as slides from './slides';

/** The texts that screens import as pairs. List each file of them here. */
export const LONG_TEXTS = longTextsIn([
  agreements,
  slides,
  // One line a file.
]);
