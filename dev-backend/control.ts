import { advanceClock, resetClock, type Span } from './engine/clock';
import { collection } from './engine/collection';
import { config } from './engine/config';
import type { Caller } from './engine/handlers';
import { identities } from './engine/identities';
import { outbox } from './engine/mail';
import type { RefusalCode } from './engine/refusal';
import { changeSettings } from './engine/settings';
import { clearStore, idOf, parentOf } from './engine/store';
import type { Fields } from './engine/values';
import { runScheduledJobs } from './functions/schedule';
import { seed } from './seed';
import { seedAccounts, uidOf, type Who } from './seed/accounts';
import { runAs } from './wire/callables';
import { openListens } from './wire/database/listen';
import { NO_ACCESS } from './wire/database/query';
import { covering, faults } from './wire/faults';
import { journal } from './wire/journal';
import { setReachable } from './wire/server';

const SEEDS = { full: seed, accounts: seedAccounts, none: () => {} };

const holding = (path: string) => collection<Fields>(parentOf(path));

/**
 * What a test may do to the dev backend, which runs in the test's own process. Everything that
 * makes something go wrong lasts until the function that it returns is called.
 */
export const control = {
  /** Forgets everything, hangs up on every client, and stores the seed. */
  reset(data: keyof typeof SEEDS = 'full') {
    setReachable(false);
    Object.values(faults).forEach((kind) => kind.clear());
    Object.values(journal).forEach((entries) => entries.splice(0));
    config.testMode = false;
    resetClock();
    clearStore();
    SEEDS[data]();
    setReachable(true);
  },

  get: (path: string) => holding(path).get(idOf(path)),
  list: (path: string, match: Fields = {}) => collection<Fields>(path).where(match),
  put: (path: string, fields: Fields) => holding(path).set(idOf(path), fields),
  /** Merges top-level fields; `undefined` removes one. */
  patch: (path: string, fields: Fields) => holding(path).update(idOf(path), fields),
  remove: (path: string) => holding(path).delete(idOf(path)),
  /** Empties a collection, or removes those of its documents that match. */
  clear(path: string, match?: Fields) {
    control.list(path, match).forEach(({ id }) => control.remove(`${path}/${id}`));
  },
  /** Changes the platform's settings and republishes them, without a version or an audit entry. */
  publish: changeSettings,
  /** Gives an account's next tokens these claims, whatever its profile says. */
  setClaims: (who: Who, claims: Fields | undefined) => identities.update(uidOf(who), { claims }),
  /** Moves the server's time on, and ends whatever has run out by then. */
  advanceClock(span: Span) {
    advanceClock(span);
    runScheduledJobs();
  },
  setTestMode(on: boolean) {
    config.testMode = on;
  },

  /** Runs a server function as someone who has no browser open. */
  call<Args, Result>(who: Who, handler: (args: Args, caller: Caller) => Result, args: Args) {
    return runAs(uidOf(who), (caller) => handler(args, caller));
  },

  /** The arguments of each call that the app has made to a function, oldest first. */
  callsTo: (name: string) => journal.calls.filter((call) => call.name === name).map((c) => c.args),
  /** The address of each request whose path holds this text, such as "/search". */
  requestsTo: (path: string) => journal.requests.filter((url) => url.pathname.includes(path)),
  /** How many live reads are open, in all or at and below a path. */
  openListens: (path?: string) =>
    openListens().filter((open) => path === undefined || covering(open)(path)).length,
  mailTo: (address: string) => outbox.where({ to: address }),
  defects: () => journal.defects,

  failCall: (name: string, message: string, code: RefusalCode = 'failed-precondition') =>
    faults.call.add(name, { effect: 'fail', code, message }),
  /** The call is received, but runs only once it is let go. */
  holdCall: (name: string) => faults.call.add(name, { effect: 'hang' }),
  /** The call takes effect, but the app sees a network failure. */
  loseAnswer: (name: string) => faults.call.add(name, { effect: 'lose-answer' }),
  /** For a response that the hosted backend may give and this one never does. */
  answerCall: (name: string, result: unknown) =>
    faults.call.add(name, { effect: 'answer', result }),

  /** Ends the reads at and below a path, open ones included. */
  failRead: (path: string, code: RefusalCode = NO_ACCESS.code) =>
    faults.read.add(path, { effect: 'fail', ...NO_ACCESS, code }),
  holdRead: (path: string) => faults.read.add(path, { effect: 'hang' }),
  failWrite: (path: string) => faults.write.add(path, { effect: 'fail', ...NO_ACCESS }),

  /** Fails each request whose path holds this text: "/reverse", "/storage", "signInWithPassword". */
  failRequest: (path: string, status = 503, message = 'Unavailable') =>
    faults.request.add(path, { effect: 'fail', status, message }),
  holdRequest: (path: string) => faults.request.add(path, { effect: 'hang' }),

  /** A connected client takes some 20 seconds to notice, as it does when a phone loses its network. */
  cutConnection() {
    setReachable(false);
    return () => setReachable(true);
  },
};
