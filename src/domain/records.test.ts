import { readdirSync } from 'node:fs';

import type { RecordReader } from '@/core/backend/fields';

const isReader = (value: unknown): value is RecordReader<object> =>
  typeof value === 'object' && value !== null && 'idField' in value;

const readers = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('records.ts'))
  .concat('../core/identity/account.ts')
  .flatMap((file) => Object.entries(jest.requireActual<object>(`./${file}`)))
  .filter((entry): entry is [string, RecordReader<object>] => isReader(entry[1]));

const WRONG_VALUES = [undefined, null, NaN, 7, 'text', true, [null, 7, {}], { key: null }];

/** A document that holds this value under whatever name is asked for. */
const filledWith = (value: unknown, reader: RecordReader<object>, names: string[]) =>
  reader.read('id', Object.fromEntries(names.map((name) => [name, value])));

test.each(readers)('%s survives missing and mistyped fields', (_, reader) => {
  const names = Object.keys(reader.read('id', {}));
  for (const value of WRONG_VALUES) expect(() => filledWith(value, reader, names)).not.toThrow();
});
