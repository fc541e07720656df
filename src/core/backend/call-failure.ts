import { errorCode, errorMessage } from './error-message';
import { isSilence, NoAnswer, Unrepeatable } from './failure';

/**
 * What a second run of a call does, which is what matters once the first got no answer:
 * - "ask": nothing that matters. Without an answer, the call has simply failed.
 * - "save": the same as the first. It may be in force already, and may be sent again.
 * - "act": as much again. It must not be sent again before the user has seen what the first did.
 */
export type CallKind = 'ask' | 'save' | 'act';

/** What the SDK writes when the response has no message, or is not the server's at all. */
const SDK_TEXT = /^(Backend error status: |Unknown backend error status: |Response is )/;

/**
 * The server's own message in a failed call. The SDK appends the HTTP status to it, and puts the
 * bare code ("internal") in its place when no response came, which is nothing to show a user.
 */
function serverMessage(code: string, message: string): string {
  const text = message.replace(/ \[\d+\]$/, '');
  const isBareCode = `functions/${text.toLowerCase().replaceAll('_', '-')}` === code;
  return isBareCode || SDK_TEXT.test(text) ? '' : text;
}

/** The server's refusal, or a failure without words. */
class CallError extends Error {
  readonly code: string;

  constructor(cause: unknown) {
    super(serverMessage(errorCode(cause), errorMessage(cause, '')), { cause });
    this.code = errorCode(cause);
  }
}

/** How a call that was sent has failed. */
export function callFailure(cause: unknown, kind: CallKind): Error {
  const failure = new CallError(cause);
  if (kind === 'ask' || failure.message || !isSilence(failure)) return failure;
  if (kind === 'act') return new Unrepeatable();
  // With a 500 the server does answer: it has run into a fault, and is done with the call.
  return errorMessage(cause).endsWith(' [500]') ? failure : new NoAnswer();
}
