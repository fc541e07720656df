import { withinLimit } from '@/core/time-limit';

/** The app starts with a new token and a look at its account, and shows nothing before. */
const START_REQUEST = /securetoken|accounts:lookup/;
const START_WAIT_MS = 6500;
/** Longer, since on a very slow line nobody could sign in otherwise. */
const ANSWER_WAIT_MS = 15_000;

const IDENTITY_SERVICE = /identitytoolkit|securetoken/;

/**
 * Ends the identity SDK's requests in time, which it has no setting for: it would wait a minute for
 * each. A service that is broken or overloaded counts as no answer too: the SDK takes any other failure
 * at the start for the end of the session, and signs the user out.
 */
export function limitIdentityRequests() {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const url = String(input);
    if (!IDENTITY_SERVICE.test(url)) return send(input, init);
    const wait = START_REQUEST.test(url) ? START_WAIT_MS : ANSWER_WAIT_MS;
    const response = await withinLimit(wait, (signal) => send(input, { ...init, signal }));
    const { status } = response;
    if (status === 429 || status >= 500) throw new Error(`The identity service failed: ${status}`);
    return response;
  };
}
