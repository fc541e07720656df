const PASSWORD_MIN_LENGTH = 8;
const PASSWORD_MIN_LETTERS = 5;
const PASSWORD_MIN_DIGITS = 2;

/** Rendered under every field for a new password. */
export const PASSWORD_HINT =
  'Дор хаяж 8 тэмдэгт: 5 үсэг, 2 тоо. Тусгай тэмдэг (!, #, @) нэмбэл илүү аюулгүй.';

interface PasswordCheck {
  ok: boolean;
  /** The first rule broken, untranslated. */
  error: string | null;
  /** Advice only: a special character is never required. */
  hasSpecial: boolean;
}

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

function brokenRule(password: string): string | null {
  if (password.length < PASSWORD_MIN_LENGTH) {
    return `Нууц үг дор хаяж ${PASSWORD_MIN_LENGTH} тэмдэгт байх ёстой.`;
  }
  if (count(password, /[A-Za-z]/g) < PASSWORD_MIN_LETTERS) {
    return `Нууц үгэнд дор хаяж ${PASSWORD_MIN_LETTERS} үсэг байх ёстой.`;
  }
  if (count(password, /\d/g) < PASSWORD_MIN_DIGITS) {
    return `Нууц үгэнд дор хаяж ${PASSWORD_MIN_DIGITS} тоо байх ёстой.`;
  }
  return null;
}

export function checkPassword(password: string): PasswordCheck {
  const error = brokenRule(password);
  return { ok: error === null, error, hasSpecial: /[^A-Za-z0-9]/.test(password) };
}
