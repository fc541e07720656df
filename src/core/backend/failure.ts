import { errorCode, errorMessage } from './error-message';

const PROGRAM_ERRORS = [TypeError, ReferenceError, RangeError];

/** Said of what was not sent, cannot be read, or is not confirmed by the server and so not saved. */
export const NO_CONNECTION = 'Сүлжээнд холбогдож чадсангүй. Холболтоо шалгаад дахин оролдоно уу.';

/** A change was sent and no answer came. Unlike a refused one, it may have been carried out. */
export class NoAnswer extends Error {
  constructor() {
    super(
      'Серверээс хариу ирсэнгүй. Үйлдэл хийгдсэн байж магадгүй тул дахин оролдохын өмнө шалгана уу.',
    );
  }
}

/** The same of a call that acts each time. Its form closes, so that nobody sends it again unseen. */
export class Unrepeatable extends NoAnswer {}

const SILENCE =
  /^(functions\/(internal|unavailable|deadline-exceeded|unknown|cancelled)|auth\/network-request-failed|unavailable)$/;

/** Whether an SDK's failure means that no answer came, as opposed to a refusal. */
export const isSilence = (failure: unknown) => SILENCE.test(errorCode(failure));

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
