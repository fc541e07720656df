import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/format/calendar';

import { addressFull } from './address-full';
import { csvCell, toCsv } from './csv';
import { fmtMntCompact } from './money';
import { fmtAbs, presetRange, relTime } from './times';

test.each([
  [-5 * MINUTE_MS, 'саяхан'],
  [59_000, 'саяхан'],
  [60_000, '1 мин өмнө'],
  [3_599_000, '59 мин өмнө'],
  [HOUR_MS, '1 цагийн өмнө'],
  [DAY_MS - MINUTE_MS, '23 цагийн өмнө'],
  [DAY_MS, '1 өдрийн өмнө'],
  [30 * DAY_MS, '1 сарын өмнө'],
  [359 * DAY_MS, '11 сарын өмнө'],
  [360 * DAY_MS, '1 жилийн өмнө'],
  [719 * DAY_MS, '1 жилийн өмнө'],
])('an age of %d ms reads "%s"', (age, text) => {
  expect(relTime(new Date(0), age)).toBe(text);
});

test('a moment is written in local time, and an unknown one as a dash', () => {
  expect(fmtAbs(new Date(2026, 2, 7, 9, 5))).toBe('3 сар 7, 09:05');
  expect([fmtAbs(undefined), relTime(undefined)]).toEqual(['—', '—']);
});

test.each([
  ['today', '2026-03-03', '2026-03-03'],
  ['7d', '2026-02-25', '2026-03-03'],
  ['month', '2026-03-01', '2026-03-03'],
  ['constructor', '', ''],
])('on 3 March, "%s" runs from "%s" to "%s"', (key, from, to) => {
  expect(presetRange(key, new Date(2026, 2, 3, 0, 30))).toEqual({ from, to });
});

test.each([
  [999, '₮ 999'],
  [1_499, '₮ 1мянга'],
  [1_500, '₮ 2мянга'],
  [999_999, '₮ 1000мянга'],
  [1_000_000, '₮ 1.0сая'],
  [1_250_000, '₮ 1.3сая'],
])('%d is "%s" for short', (amount, text) => {
  expect(fmtMntCompact(amount)).toBe(text);
});

test.each([
  [{ district: 'SBD', khoroo: 4, soum: 'Их' }, 'Улаанбаатар, Сүхбаатар дүүрэг, 4-р хороо'],
  [{ aimag: 'Төв', soum: 'Зуунмод', detail: '5 тоот', formatted: 'x' }, 'Төв, Зуунмод, 5 тоот'],
  [{ formatted: 'Зайсан' }, 'Зайсан'],
  [{}, '—'],
  [undefined, '—'],
])('the address %j reads "%s"', (address, line) => {
  expect(addressFull(address)).toBe(line);
});

test.each([
  [undefined, ''],
  [0, '0'],
  [-5000, "'-5000"],
  ['Бат-Эрдэнэ', 'Бат-Эрдэнэ'],
  ['=1+1', "'=1+1"],
  ['\t@x', "'\t'@x"],
  ['a, "b"', '"a, ""b"""'],
  ['a\rb', '"a\rb"'],
  ['a\t=1', "a\t'=1"],
  ['a\r\n+1\n-2', '"a\r\n\'+1\n\'-2"'],
])('the cell of %j is %j', (value, cell) => {
  expect(csvCell(value)).toBe(cell);
});

test('a table has its header first and no line break after its last row', () => {
  const columns = { name: (text: string) => text, length: (text: string) => text.length };
  expect(toCsv(columns, ['a,b', '@'])).toBe('name,length\n"a,b",3\n\'@,1');
});
