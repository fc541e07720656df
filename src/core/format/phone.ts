const NATIONAL_DIGITS = 8;

export function digitsOf(text: string | null | undefined): string {
  return (text ?? '').replace(/\D/g, '');
}

/** The national digits of a number, whatever it was stored with. */
export function normalizePhone(text: string | null | undefined): string {
  const digits = digitsOf(text);
  const national = digits.length > NATIONAL_DIGITS ? digits.replace(/^976/, '') : digits;
  return national.slice(-NATIONAL_DIGITS);
}

/** A stored number as a phone field should show it. */
export function phoneToForm(stored: string | null | undefined): string {
  return normalizePhone(stored);
}

/**
 * What a phone field keeps of each change. Give the field no `maxLength`: that would cut a pasted
 * "+976 9911 2233" before its spaces and country code are dropped.
 */
export function cleanPhoneInput(typed: string): string {
  return digitsOf(typed)
    .replace(/^976(?=\d{8}$)/, '')
    .slice(0, NATIONAL_DIGITS);
}

/** Exactly eight digits. Normalise first where a country code may be present. */
export function isValidPhone(text: string | null | undefined): boolean {
  return digitsOf(text).length === NATIONAL_DIGITS;
}
