/** The refusal codes of server functions, each with the HTTP status that carries it. */
export const REFUSAL_STATUS = {
  'invalid-argument': 400,
  'failed-precondition': 400,
  'out-of-range': 400,
  unauthenticated: 401,
  'permission-denied': 403,
  'not-found': 404,
  'already-exists': 409,
  aborted: 409,
  'resource-exhausted': 429,
  internal: 500,
  unavailable: 503,
  'deadline-exceeded': 504,
} as const;

export type RefusalCode = keyof typeof REFUSAL_STATUS;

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
