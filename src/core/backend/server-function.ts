import { httpsCallable } from 'firebase/functions';

import { isOnline } from '@/core/connectivity';

import { serverMessage, withoutUndefined } from './call-payload';
import { errorCode, errorMessage } from './error-message';
import { NO_CONNECTION, NoAnswer } from './failure';
import { functions } from './firebase';

/** A callable of the backend. Its two types are the contract that the backend has to meet. */
export interface ServerFunction<Args, Result> {
  (args: Args): Promise<Result>;
  readonly serverName: string;
}

interface CallOptions {
  /**
   * A second call does no more than the first: it only reads, or carries an id of the client's. The
   * user is then told of a plain failure, and need not check before trying again.
   */
  repeatable?: boolean;
}

/** A call may hold the screen, so silence must end it. The SDK itself would wait for 70 s. */
const ANSWER_WAIT_MS = 30_000;

const NO_ANSWER_CODE = /^functions\/(internal|unavailable|deadline-exceeded|unknown|cancelled)$/;

class CallError extends Error {
  readonly code: string;

  constructor(cause: unknown) {
    super(serverMessage(errorCode(cause), errorMessage(cause, '')), { cause });
    this.code = errorCode(cause);
  }
}

/** Declares a server function; export it under the same name. `Args` is `void` when it takes none. */
export function serverFunction<Args, Result = unknown>(
  serverName: string,
  { repeatable = false }: CallOptions = {},
): ServerFunction<Args, Result> {
  async function call(args: Args): Promise<Result> {
    const sent = isOnline();
    try {
      const callable = httpsCallable<unknown, Result>(functions, serverName, {
        timeout: ANSWER_WAIT_MS,
      });
      return (await callable(withoutUndefined(args))).data;
    } catch (cause) {
      const failure = new CallError(cause);
      const answered = failure.message !== '' || !NO_ANSWER_CODE.test(failure.code);
      if (answered) throw failure;
      if (!sent) throw new Error(NO_CONNECTION, { cause });
      throw repeatable ? failure : new NoAnswer();
    }
  }
  return Object.assign(call, { serverName });
}
