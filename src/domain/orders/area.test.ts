import { orderAreaLabel } from './area';
import type { AddressArea } from './records';

test.each<[AddressArea | undefined, string | undefined, string]>([
  [{ aimag: 'Дархан-Уул', soum: 'Шарын гол' }, 'Баянгол', 'Дархан-Уул аймаг, Шарын гол сум'],
  [{ aimag: 'Төв' }, undefined, 'Төв аймаг'],
  [{ aimag: 'Төв', district: 'SBD', khoroo: 3 }, undefined, 'Сүхбаатар дүүрэг, 3-р хороо'],
  [{ district: 'XYZ' }, 'Баянзүрх, 12-р хороо', 'Баянзүрх дүүрэг, 12-р хороо'],
  [{ district: 'SBD', khoroo: 0 }, '5-р хороо', 'Сүхбаатар дүүрэг'],
  [undefined, '12-р хороолол, 3 хороо', '3-р хороо'],
  [undefined, 'Хан\u00a0 Уул дүүрэг', 'Хан-Уул дүүрэг'],
  [undefined, 'Хан-Уул, Баянзүрх', 'Баянзүрх дүүрэг'],
  [undefined, 'баянзүрх', ''],
  [undefined, undefined, ''],
])('the area %j at "%s" reads "%s"', (addressArea, addressFormatted, label) => {
  expect(orderAreaLabel({ addressArea, addressFormatted })).toBe(label);
});

test('the short form abbreviates the district', () => {
  expect(orderAreaLabel({ addressArea: { district: 'SBD', khoroo: 3 } }, { short: true })).toBe(
    'СБД, 3-р хороо',
  );
});
