import { httpsCallable } from 'firebase/functions';

import { serverMessage, withoutUndefined } from './call-payload';
import { errorCode, errorMessage } from './error-message';
import { functions } from './firebase';

/** A callable of the backend. Its two types are the contract that the backend has to meet. */
export interface ServerFunction<Args, Result> {
  (args: Args): Promise<Result>;
  readonly serverName: string;
}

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
): ServerFunction<Args, Result> {
  async function call(args: Args): Promise<Result> {
    try {
      const callable = httpsCallable<unknown, Result>(functions, serverName);
      return (await callable(withoutUndefined(args))).data;
    } catch (error) {
      throw new CallError(error);
    }
  }
  return Object.assign(call, { serverName });
}
