import { errorCode, errorMessage } from './error-message';

const PROGRAM_ERRORS = [TypeError, ReferenceError, RangeError];

/** Said of what cannot be read or sent, or is not saved because the server has not confirmed it. */
export const NO_CONNECTION = 'Сүлжээнд холбогдож чадсангүй. Холболтоо шалгаад дахин оролдоно уу.';

/** A call ended without the server's response. Unlike a refused one, it may have been carried out. */
export class NoAnswer extends Error {
  constructor() {
    super(
      'Серверээс хариу ирсэнгүй. Үйлдэл хийгдсэн байж магадгүй тул дахин оролдохын өмнө шалгана уу.',
    );
  }
}

/** An outside service turned a request down. Its reason is shown, in whatever language. */
export class Refusal extends Error {}

/** Our own messages are Mongolian; anything else comes from an SDK or the runtime. */
function isForUser(failure: unknown, message: string): boolean {
  const fromServer = failure instanceof Refusal || errorCode(failure).startsWith('functions/');
  return fromServer || /[А-яЁёӨөҮү]/.test(message);
}

/**
 * The message to show for a failure, still to be translated: the server's or our own, else the
 * fallback. A fault of the program is logged as well, since the fallback would hide it.
 */
export function failureMessage(failure: unknown, fallback = 'Алдаа гарлаа.'): string {
  if (PROGRAM_ERRORS.some((kind) => failure instanceof kind)) {
    // eslint-disable-next-line no-console -- A journey fails on it, and support finds it in the log.
    console.error(failure);
    return fallback;
  }
  const message = errorMessage(failure, '');
  return message && isForUser(failure, message) ? message : fallback;
}
