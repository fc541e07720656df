import * as v from 'valibot';

import { callerFor, type Area, type Caller } from '../engine/handlers';
import { Refusal, refuse } from '../engine/refusal';
import { transact } from '../engine/store';
import { serverFunctions } from '../functions';
import { faults } from './faults';
import { json, parseJson, type Route } from './http';
import { journal, reportDefect } from './journal';
import { viewerOf } from './tokens';

const handlers: Area = serverFunctions;
const callSchema = v.object({ data: v.nullable(v.looseObject({})) });

/** Runs a handler as one transaction. */
export function runAs<Result>(uid: string | undefined, run: (caller: Caller) => Result): Result {
  try {
    return transact(() => run(callerFor(uid)));
  } catch (error) {
    if (error instanceof Refusal) error.afterRollback?.();
    throw error;
  }
}

function dispatch(name: string, args: object | null, uid: string | undefined): unknown {
  const handler = Object.hasOwn(handlers, name) ? handlers[name] : undefined;
  if (!handler) {
    reportDefect(`The app called "${name}", which is not in functions/index.ts.`);
    refuse('not-found', 'Ийм үйлдэл байхгүй.');
  }
  try {
    return runAs(uid, (caller) => Reflect.apply(handler, undefined, [args ?? {}, caller]));
  } catch (error) {
    if (!(error instanceof TypeError)) throw error;
    // Handlers trust the declared types of their arguments. The app never breaks those, so this
    // also counts as a defect, which fails a journey.
    reportDefect(error);
    return refuse('invalid-argument', 'Хүсэлт буруу байна.');
  }
}

export const callableRoute: Route = {
  method: 'POST',
  path: /^\/[\w-]+\/[\w-]+\/(\w+)$/,
  async answer({ params: [name = ''], headers, body, response }) {
    const { data } = v.parse(callSchema, parseJson(body));
    const uid = viewerOf(headers.authorization)?.uid;
    journal.calls.push({ name, args: data, uid });

    const fault = await faults.call.pass((target) => target === name);
    if (response.destroyed) return undefined;
    if (fault?.effect === 'fail') refuse(fault.code, fault.message);

    const result = fault?.effect === 'answer' ? fault.result : dispatch(name, data, uid);
    if (fault?.effect !== 'lose-answer') return json({ result: result ?? null });

    // A CORS failure looks like a network error. Closing the socket instead would make the browser
    // resend the call by itself.
    response.removeHeader('access-control-allow-origin');
    return { status: 504 };
  },
};
