import { transact } from '../engine/store';
import { seedAccounts } from './accounts';
import { seedPlatform } from './platform';

/** In order: an area may build on what those above it have stored. */
const AREAS = [
  seedPlatform,
  seedAccounts,
  // One line an area.
];

export function seed(): void {
  transact(() => AREAS.forEach((seedArea) => seedArea()));
}
