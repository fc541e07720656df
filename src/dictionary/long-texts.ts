import * as faq from './faq';
import { longTextsIn } from './long-text';
import * as about from './operator/about';
import * as agreements from './operator/agreements';
import * as policies from './operator/policies';
import * as slides from './slides';

/** The texts that screens import as pairs. List each file of them here. */
export const LONG_TEXTS = longTextsIn([
  about,
  agreements,
  faq,
  policies,
  slides,
  // One line a file.
]);
