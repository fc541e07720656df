import type { Auth } from 'firebase/auth';

import { withinLimit } from '@/core/time-limit';

/** The app starts with a new token and a look at its account, and shows nothing before. */
const START_WAIT_MS = 6500;
/** Longer, since on a very slow line nobody could sign in otherwise, or get the hourly new token. */
const ANSWER_WAIT_MS = 15_000;

const IDENTITY_SERVICE = /identitytoolkit|securetoken/;

/**
 * Ends the identity SDK's requests in time, which it has no setting for: it would wait a minute for
 * each. A service that is broken or overloaded counts as no answer too: the SDK takes any other failure
 * at the start for the end of the session, and signs the user out.
 */
export function limitIdentityRequests(auth: Auth) {
  let wait = START_WAIT_MS;
  void auth.authStateReady().then(() => (wait = ANSWER_WAIT_MS));

  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    if (!IDENTITY_SERVICE.test(String(input))) return send(input, init);
    const response = await withinLimit(wait, (signal) => send(input, { ...init, signal }));
    const { status } = response;
    if (status === 429 || status >= 500) throw new Error(`The identity service failed: ${status}`);
    return response;
  };
}
