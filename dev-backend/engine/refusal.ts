/** The codes of a refusal, each with its HTTP status and its number in the database's protocol. */
export const REFUSAL_CODES = {
  'invalid-argument': { http: 400, rpc: 3 },
  'deadline-exceeded': { http: 504, rpc: 4 },
  'not-found': { http: 404, rpc: 5 },
  'already-exists': { http: 409, rpc: 6 },
  'permission-denied': { http: 403, rpc: 7 },
  'resource-exhausted': { http: 429, rpc: 8 },
  'failed-precondition': { http: 400, rpc: 9 },
  aborted: { http: 409, rpc: 10 },
  'out-of-range': { http: 400, rpc: 11 },
  internal: { http: 500, rpc: 13 },
  unavailable: { http: 503, rpc: 14 },
  unauthenticated: { http: 401, rpc: 16 },
};

export type RefusalCode = keyof typeof REFUSAL_CODES;

export class Refusal extends Error {
  constructor(
    readonly code: RefusalCode,
    message: string,
    readonly afterRollback?: () => void,
  ) {
    super(message);
  }
}

/**
 * Ends the call with a message for the user and undoes everything it wrote. What must outlive
 * the refusal, such as counting a wrong guess, goes into `afterRollback`.
 */
export function refuse(code: RefusalCode, message: string, afterRollback?: () => void): never {
  throw new Refusal(code, message, afterRollback);
}
