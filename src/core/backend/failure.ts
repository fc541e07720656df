import { errorCode, errorMessage } from './error-message';

const NO_ANSWER_CODE = /^functions\/(internal|unavailable|deadline-exceeded|unknown|cancelled)$/;
const PROGRAM_ERRORS = [TypeError, ReferenceError, RangeError];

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

/**
 * The call ended without the server's response. Unlike a refused one, it may have been carried out.
 */
export function isUnanswered(failure: unknown): boolean {
  return NO_ANSWER_CODE.test(errorCode(failure)) && errorMessage(failure, '') === '';
}
