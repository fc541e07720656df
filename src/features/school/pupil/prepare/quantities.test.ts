import { deviceTree } from '@/domain/devices/device-tree';
import { deviceNodeRecord } from '@/domain/devices/records';

import { chosenLines, cleanQty, stepQty } from './quantities';

test.each([
  ['0012', 'pcs', '12'],
  ['000', 'pcs', '0'],
  ['123456', 'pcs', '12345'],
  ['1.5', 'piece', '15'],
  ['1,25', 'kg', '1.25'],
  ['123456.345', 'kg', '12345.34'],
  ['.5', 'kg', '.5'],
])('%j typed in %s reads %j', (text, unit, cleaned) => {
  expect(cleanQty(text, unit)).toBe(cleaned);
});

test.each([
  ['', 'pcs', 1, '1'],
  ['1', 'pcs', -1, ''],
  ['99999', 'pcs', 1, '100000'],
  ['.5', 'kg', -1, ''],
  ['1.1', 'kg', -1, '0.1'],
] as const)('%j %s stepped by %d reads %j', (text, unit, step, stepped) => {
  expect(stepQty(text, unit, step)).toBe(stepped);
});

test('the list holds items in their order, then the devices that are still in the tree', () => {
  const tree = deviceTree([
    deviceNodeRecord.read('phone', { name: 'Утас' }),
    deviceNodeRecord.read('old', { name: 'Хуучин', parentId: 'phone' }),
  ]);
  const items = ['a', 'b', 'c'].map((itemId) => ({ itemId, name: itemId, unit: 'kg' }));
  const typed = { dev_old: '2', dev_gone: '1', withdrawn: '1', c: '.5', b: '0', a: '1' };

  expect(chosenLines(new Map(Object.entries(typed)), items, tree)).toEqual([
    { itemId: 'a', name: 'a', unit: 'kg', qty: 1 },
    { itemId: 'c', name: 'c', unit: 'kg', qty: 0.5 },
    { itemId: 'dev_old', name: 'Утас › Хуучин', unit: 'pcs', qty: 2 },
  ]);
});
