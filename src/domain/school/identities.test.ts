import { settings } from '@/settings';

import { encodeChildQr, formatChildCode, parseChildHandinQr, parseChildQr } from './child-qr';
import { priceLabel, qtyLabel } from './items';
import { isSyntheticChildEmail, isValidUsername, loginAddressToEmail } from './login-name';

const DOMAIN = settings.childEmailDomain;
const TOKEN = 'abcdefghijklmnop';

test('a login name has 3 to 20 characters, starts with a letter and is not reserved', () => {
  const valid = ['bat', 'a'.repeat(20), 'bat.erdene_7', 'velm1'];
  const invalid = ['ba', 'a'.repeat(21), '7bat', '_bat', '.bat', 'Bat', 'бат', 'admin', 'velm'];
  expect([...valid, ...invalid].filter(isValidUsername)).toEqual(valid);
});

test.each([
  [' Bat@Mail.MN ', 'bat@mail.mn'],
  [' Bat Erdene_7 ', `baterdene_7@${DOMAIN}`],
  ['   ', ''],
])('the sign-in field %j gives the address %j', (typed, address) => {
  expect(loginAddressToEmail(typed)).toBe(address);
});

test('only an address on exactly the pupils’ domain is synthetic', () => {
  const own = ` BAT@${DOMAIN.toUpperCase()} `;
  const addresses = [own, `bat@${DOMAIN}.example.com`, `bat@not${DOMAIN}`];
  expect(addresses.filter(isSyntheticChildEmail)).toEqual([own]);
});

test.each([
  [encodeChildQr('12345678'), '12345678', null],
  [formatChildCode('12345678'), '12345678', null],
  [' VELM:C:1234-5678 ', '12345678', null],
  ['velm:c:1234567', null, null],
  ['123456789', null, null],
  ['velm:u:99112233', null, null],
  [`velm:c:12345678.${TOKEN}`, '12345678', TOKEN],
  [`VELM:C:.${TOKEN.toUpperCase()}`, null, TOKEN],
  [`velm:c:.${TOKEN.slice(1)}`, null, null],
  [`velm:c:.${'a'.repeat(65)}`, null, null],
  [`velm:c:.${TOKEN}1`, null, null],
  [`velm:c:1234567.${TOKEN}`, null, null],
  ['VELM:handin:AbC-12345678', null, 'AbC-12345678'],
  ['velm:handin:', null, null],
])('%j holds the code %j and the token %j', (text, code, token) => {
  expect([parseChildQr(text), parseChildHandinQr(text)]).toEqual([code, token]);
});

test('prices and quantities count kilograms, and every other unit as pieces', () => {
  expect(priceLabel({ unit: 'kg', priceMinMnt: 1500, priceMaxMnt: 1500 })).toBe('₮1,500 / кг');
  expect(priceLabel({ unit: 'pcs', priceMinMnt: 2000, priceMaxMnt: 50_000 })).toBe(
    '₮2,000–50,000 / ширхэг',
  );
  expect(qtyLabel({ qty: 0.1 + 0.2, unit: 'kg' })).toBe('0.3 кг');
  expect(qtyLabel({ qty: 3, unit: 'm3' })).toBe('3 ширхэг');
});
