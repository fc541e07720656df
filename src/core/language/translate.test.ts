import { isEn, paymentWord, TRANSLATORS } from './translate';

const { mn, en } = TRANSLATORS;

test.each([
  ['оноо', 1, 'point'],
  ['оноо', 0, 'points'],
  ['оноо', undefined, 'points'],
  ['Өмнөх', 1, 'Past'],
  ['он', undefined, ''],
  ['Толь бичигт алга', undefined, 'Толь бичигт алга'],
  ['constructor', undefined, 'constructor'],
  ['Өнөөдөр', undefined, 'Today'],
  ['өнөөдөр', undefined, 'today'],
  ['Идэвхтэй захиалга алга.', undefined, 'No active orders.'],
  ['Идэвхтэй захиалга алга', undefined, 'No active subscription'],
])('"%s" with the count %p is "%s" in English, and itself in Mongolian', (text, count, english) => {
  expect([en(text, count), mn(text, count)]).toEqual([english, text]);
});

test('a translation function tells its language', () => {
  expect([isEn(en), isEn(mn)]).toEqual([true, false]);
});

test('what the reader pays is a payment, what staff send is a payout', () => {
  expect([paymentWord(en), en('Төлбөр'), paymentWord(mn)]).toEqual(['Payment', 'Payout', 'Төлбөр']);
});

test.each([
  [3, 'An invoice is created 3 days before your plan ends'],
  [1, 'An invoice is created 1 day before your plan ends'],
])('the auto-renew line for %d days says when the invoice comes', (days, line) => {
  expect(`${en('Хугацаа дуусахаас')} ${days} ${en('хоногийн өмнө нэхэмжлэх үүснэ', days)}`).toBe(
    line,
  );
});
