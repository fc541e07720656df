import { digitsOf } from './phone';

export const PLATE_DIGITS = 4;
export const PLATE_LETTERS = 3;

/** Ё lies outside the range, and is on no plate. */
const PLATE_LETTER_CLASS = 'А-ЯӨҮ';
const PLATE_LETTER_CLASS_LOWER = 'а-яөү';

const PLATE_LETTER_STRIP = new RegExp(`[^${PLATE_LETTER_CLASS}]`, 'g');
const PLATE_LETTER_INPUT_STRIP = new RegExp(
  `[^${PLATE_LETTER_CLASS}${PLATE_LETTER_CLASS_LOWER}]`,
  'g',
);
const PLATE_RE = new RegExp(`^\\d{${PLATE_DIGITS}} [${PLATE_LETTER_CLASS}]{${PLATE_LETTERS}}$`);

/** The digits of a vehicle plate. */
export const cleanPlateDigits = (text: string) => digitsOf(text).slice(0, PLATE_DIGITS);

/** The letters of a vehicle plate, in capitals. */
export const cleanPlateLetters = (text: string) =>
  text.toUpperCase().replace(PLATE_LETTER_STRIP, '').slice(0, PLATE_LETTERS);

/** The letters of a vehicle plate, in the case they were typed in. */
export const typedPlateLetters = (text: string) =>
  text.replace(PLATE_LETTER_INPUT_STRIP, '').slice(0, PLATE_LETTERS);

/** Whether the text is a whole plate, such as "1234 УБА". */
export const isValidPlate = (text?: string | null) => PLATE_RE.test((text ?? '').trim());
