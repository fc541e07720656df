import { request as httpRequest, type IncomingMessage } from 'node:http';

import { config } from '../../../dev-backend/engine/config';
import type { Runtime } from './runtime';

/** What Android's HTTP library calls itself unless it is told otherwise. */
const STOCK_AGENT = 'okhttp/4.12.0';

/** The database keeps this request open to send its changes. */
const isStream = (url: string) => url.includes('TYPE=xmlhttp');

export type HeaderList = [name: string, value: string][];

interface Request {
  method: string;
  url: string;
  headers: HeaderList;
  body?: string | Uint8Array | null;
}

interface Receiver {
  head: (status: number, headers: IncomingMessage['headers']) => void;
  data: (bytes: Buffer) => void;
  end: (error?: string) => void;
}

/** A phone's connection. It reaches this worker's dev backend and nothing else. */
export class Network {
  private readonly open = new Map<() => void, string>();

  constructor(
    private readonly runtime: Runtime,
    private readonly backendPort: number,
  ) {}

  get unanswered() {
    return [...this.open.values()].filter((url) => !isStream(url));
  }

  /** Returns what aborts the request. */
  send({ method, url, headers, body }: Request, receiver: Receiver) {
    const { runtime } = this;
    if (!url.startsWith(`${config.origin}/`)) {
      runtime.report(`Left the machine: ${url}`);
      runtime.later(() => receiver.end('Unable to resolve host'));
      return () => {};
    }

    const target = Object.assign(new URL(url), { port: this.backendPort });
    const request = httpRequest(target, { method, agent: false });
    request.setHeader('user-agent', STOCK_AGENT);
    for (const [name, value] of headers) request.setHeader(name, value);

    const abort = () => {
      this.open.delete(abort);
      request.destroy();
    };
    const end = (error?: Error) =>
      this.open.delete(abort) && runtime.enter(() => receiver.end(error?.message));

    this.open.set(abort, url);
    request.on('error', end).on('response', (response) => {
      runtime.enter(() => receiver.head(response.statusCode ?? 0, response.headers));
      response.on('data', (bytes) => runtime.enter(() => receiver.data(bytes)));
      response.on('error', end).on('end', end);
    });
    request.end(body ?? undefined);
    return abort;
  }

  disconnect() {
    for (const abort of this.open.keys()) abort();
  }
}
