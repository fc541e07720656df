import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';

import * as v from 'valibot';

import { now } from '../engine/clock';
import { Refusal, REFUSAL_CODES } from '../engine/refusal';
import { callableRoute } from './callables';
import { checkoutRoutes } from './checkout';
import { countRoute } from './database/count';
import { listenChannel } from './database/listen';
import { writeChannel } from './database/write';
import { faults } from './faults';
import { content, errorBody, HttpError, json, reject, type Reply, type Route } from './http';
import { identityRoutes } from './identity';
import { journal, reportDefect } from './journal';
import { mapRoutes } from './maps';
import { mediaRoutes } from './media';
import { storageRoutes } from './storage';

const ROUTES: Route[] = [
  ...listenChannel.routes,
  ...writeChannel.routes,
  countRoute,
  ...identityRoutes,
  ...storageRoutes,
  ...mediaRoutes,
  ...checkoutRoutes,
  ...mapRoutes,
  { method: 'GET', path: /^\/robots\.txt$/, answer: () => content('text/plain', 'User-agent: *') },
  callableRoute,
];

const unanswered = new Set<ServerResponse>();
let reachable = true;

/** While unreachable, the server drops every request, those in flight included, without a word. */
export function setReachable(value: boolean): void {
  reachable = value;
  if (reachable) return;
  listenChannel.forgetAll();
  writeChannel.forgetAll();
  unanswered.forEach((response) => response.writableEnded || response.destroy());
}

/** Starts serving on loopback; port 0 takes a free one. */
export async function startServer(port: number) {
  const server = createServer((request, response) => void serve(request, response));
  await once(server.listen(port, '127.0.0.1'), 'listening');
  return {
    port: v.parse(v.object({ port: v.number() }), server.address()).port,
    stop() {
      server.close();
      server.closeAllConnections();
    },
  };
}

async function serve(request: IncomingMessage, response: ServerResponse) {
  if (!reachable) return void response.destroy();
  unanswered.add(response);
  response.on('close', () => unanswered.delete(response));
  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
  response.setHeader('access-control-allow-credentials', 'true');
  response.setHeader('access-control-expose-headers', 'date');
  response.setHeader('date', now().toUTCString());
  response.setHeader('cache-control', 'no-store');

  const reply = await route(request, response).catch((error) => explain(error, request));
  if (reply) response.writeHead(reply.status ?? 200, reply.headers).end(reply.body);
}

async function route(request: IncomingMessage, response: ServerResponse): Promise<Reply | void> {
  const { headers } = request;
  if (request.method === 'OPTIONS') return preflight(request);

  const url = new URL(`http://127.0.0.1${request.url}`);
  const body = await buffer(request);
  journal.requests.push(url);
  const fault = await faults.request.pass((target) => url.pathname.includes(target));
  if (response.destroyed) return;
  if (fault?.effect === 'fail') reject(fault.status, fault.message);

  const method = request.method === 'HEAD' ? 'GET' : request.method;
  for (const { path, answer } of ROUTES.filter((candidate) => candidate.method === method)) {
    const params = path.exec(url.pathname)?.slice(1).map(decodeURIComponent);
    if (params) return answer({ url, headers, body, params, response });
  }
  return reject(404, 'Nothing is served here.');
}

function preflight({ headers }: IncomingMessage): Reply {
  return {
    status: 204,
    headers: {
      'access-control-allow-methods': 'GET, POST, PUT',
      'access-control-allow-headers': headers['access-control-request-headers'] ?? '',
      'access-control-max-age': '600',
    },
  };
}

function explain(error: unknown, request: IncomingMessage): Reply {
  if (error instanceof Refusal) return json(errorBody(error), REFUSAL_CODES[error.code].http);
  if (error instanceof HttpError) return json({ error: { message: error.message } }, error.status);
  if (v.isValiError(error) || error instanceof URIError || !request.complete) {
    return json(errorBody({ code: 'invalid-argument', message: 'Хүсэлт буруу байна.' }), 400);
  }
  reportDefect(error);
  return json(errorBody({ code: 'internal', message: 'INTERNAL' }), 500);
}
