/** Keeps the digits and points of a typed text. A comma counts as a point. */
export const keepDecimal = (text: string) => text.replace(/,/g, '.').replace(/[^\d.]/g, '');

/** Shapes a typed text into one decimal number of limited length. */
export function limitDecimal(text: string, wholeDigits: number, decimals: number): string {
  const [whole = '', ...fraction] = keepDecimal(text).split('.');
  const head = whole.slice(0, wholeDigits);
  return fraction.length > 0 ? `${head}.${fraction.join('').slice(0, decimals)}` : head;
}

const finiteOrZero = (value: number) => (Number.isFinite(value) ? value : 0);

/** The number a typed text begins with ("1.2.3" is 1.2); 0 when there is none. */
export const leadingNumber = (text: string) => finiteOrZero(Number.parseFloat(text));

/** The number that the whole of a typed text spells; 0 when it spells none ("1.2.3"). */
export const exactNumber = (text: string) => finiteOrZero(Number(text));
