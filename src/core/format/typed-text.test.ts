import { exactNumber, keepDecimal, leadingNumber, limitDecimal } from './decimal';
import { cleanPlateDigits, cleanPlateLetters, isValidPlate } from './plate';

describe('typed numbers', () => {
  test.each([
    ['1,25', '1.25'],
    ['2.345', '2.34'],
    ['1.2.3', '1.23'],
    ['123456.7', '12345.7'],
    ['.5', '.5'],
    ['3.', '3.'],
    ['-4 кг', '4'],
  ])('%j is limited to %j', (typed, kept) => {
    expect(limitDecimal(typed, 5, 2)).toBe(kept);
  });

  test.each([
    ['9,8 кг', 9.8, 9.8],
    ['1.2.3', 1.2, 0],
    ['.', 0, 0],
    ['', 0, 0],
    ['9'.repeat(400), 0, 0],
  ])('reads a number, or 0 (case %#)', (typed, leading, exact) => {
    const text = keepDecimal(typed);
    expect([leadingNumber(text), exactNumber(text)]).toEqual([leading, exact]);
  });
});

describe('vehicle plates', () => {
  test('are four digits, one space and three Mongolian capitals', () => {
    const valid = ['1234 УБА', ' 1234 УБА ', '1234 ӨҮЯ'];
    const invalid = ['1234УБА', '1234  УБА', '1234 уба', '1234 ЁБА', '1234 ABC', '123 УБА', null];
    expect([...valid, ...invalid].filter(isValidPlate)).toEqual(valid);
  });

  test('are picked out of any text', () => {
    expect(cleanPlateDigits('12-34-56')).toBe('1234');
    expect(cleanPlateLetters('ё у б а 1 х')).toBe('УБА');
  });
});
