/*
 * Searches the app's sources for declared server functions and lists those without a handler of
 * the same name.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { serverFunctions } from '.';

const SOURCES = join(__dirname, '../../src');
const DECLARATION = /^export const (\w+) = serverFunction\b/gm;

test('every server function that the app declares has a handler', () => {
  const declared = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('calls.ts'))
    .flatMap((file) => [...readFileSync(join(SOURCES, file), 'utf8').matchAll(DECLARATION)])
    .map(([, name = '']) => name);

  // Guards against a search that finds nothing, which would let the next check pass on an empty
  // list.
  expect(declared).toContain('claimOrder');
  expect(declared.filter((name) => !(name in serverFunctions))).toEqual([]);
});
