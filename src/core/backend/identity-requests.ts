import { withinLimit } from '@/core/time-limit';

const ANSWER_WAIT_MS = 10_000;

const IDENTITY_SERVICE = /identitytoolkit|securetoken/;

/**
 * Ends the identity SDK's requests in time, which it has no setting for: it would wait a minute for
 * each, and the app starts with two. A fault of the service counts as no answer too. The SDK takes
 * any other failure at the start for the end of the session, and signs the user out.
 */
export function limitIdentityRequests() {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    if (!IDENTITY_SERVICE.test(String(input))) return send(input, init);
    const response = await withinLimit(ANSWER_WAIT_MS, (signal) =>
      send(input, { ...init, signal }),
    );
    if (response.status >= 500) throw new Error(`The identity service failed: ${response.status}`);
    return response;
  };
}
