import { decodeUserQr, encodeUserQr } from './user-qr';

test.each([
  ['velm:u:99112233', '99112233'],
  ['  VELM:U:9911-2233\n', '99112233'],
  ['99112233', '99112233'],
  ['+976 9911 2233', '99112233'],
  ['velm:u:1299112233', '99112233'],
  ['velm:u:9911223', null],
  ['velm:c:24681357', null],
  ['Velm:handin:12345678', null],
  ['', null],
  [undefined, null],
])('%j is read as %s', (scanned, phone) => {
  expect(decodeUserQr(scanned)).toBe(phone);
});

test('only a whole number is written, without its country code', () => {
  expect(['+976 9911 2233', '9911223'].map(encodeUserQr)).toEqual(['velm:u:99112233', null]);
});
