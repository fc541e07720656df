import { randomInt } from 'node:crypto';

const DIGITS = '0123456789';
const LETTERS = 'abcdefghijklmnopqrstuvwxyz';
const ALPHANUMERIC = LETTERS.toUpperCase() + LETTERS + DIGITS;

const draw = (alphabet: string, length: number) =>
  Array.from({ length }, () => alphabet.charAt(randomInt(alphabet.length))).join('');

/** A fresh document id or opaque token. */
export const newId = (length = 20) => draw(ALPHANUMERIC, length);

/** A fresh numeric code, such as the six digits of an e-mail code. */
export const newDigits = (length: number) => draw(DIGITS, length);

/** A fresh run of lower-case letters. */
export const newLetters = (length: number) => draw(LETTERS, length);
