import { returnTarget } from './return-target';

test('a path of the app is followed unless the payer cancelled', () => {
  expect(returnTarget('/join/org-payment?mock=1', undefined)).toBe('/join/org-payment?mock=1');
  expect(returnTarget('/kyc', 'success')).toBe('/kyc');
  expect(returnTarget('/kyc', 'cancel')).toBe('/');
});

test.each([
  undefined,
  '',
  'kyc',
  'https://evil.example',
  '//evil.example',
  '/\\evil.example',
  '/\t/evil.example',
  '/\n/evil.example',
  '/help\u007f',
])('%j leads to the start', (next) => {
  expect(returnTarget(next, 'success')).toBe('/');
});
