import type { ServerResponse } from 'node:http';

import type { Viewer } from '../../engine/access';
import { newId } from '../../engine/ids';
import { content, parseForm, parseJson, reject, type Request, type Route } from '../http';
import { viewerOf } from '../tokens';

const KEEP_ALIVE_MS = 20_000;
const TEXT = 'text/plain; charset=utf-8';

/** The application's end of a channel. */
interface Stream {
  receive(message: unknown): void;
}

type OpenStream<S extends Stream> = (
  viewer: Viewer | undefined,
  send: (message: object) => void,
) => S;

/** A frame is the length of a JSON text in characters, a line feed, and the text. */
function frame(value: unknown) {
  const text = JSON.stringify(value);
  return `${text.length}\n${text}`;
}

/** One client's conversation: numbered messages in by POST, numbered messages out through a GET. */
class Session<S extends Stream> {
  readonly stream: S;
  /** Set when the client has hung up on the back channel and opened no other. */
  abandoned = false;
  private lastSent = 0;
  private lastReceived = -1;
  private unacknowledged: [id: number, payload: unknown[]][] = [];
  private back: { response: ServerResponse; longPoll: boolean; written: number } | undefined;

  constructor(open: OpenStream<S>, viewer: Viewer | undefined) {
    this.stream = open(viewer, (message) => this.send(message));
  }

  /** Takes the messages of a POST, skipping those that a retry brings again. */
  receive(form: URLSearchParams) {
    const offset = Number(form.get('ofs'));
    for (let index = 0; form.has(`req${index}___data__`); index += 1) {
      if (offset + index <= this.lastReceived) continue;
      this.lastReceived = offset + index;
      this.stream.receive(parseJson(form.get(`req${index}___data__`) ?? ''));
    }
  }

  /** A back channel is there, and nothing is outstanding: the client need not open another. */
  status = () => [1, this.lastSent, 0];

  attach(response: ServerResponse, acknowledged: number, longPoll: boolean) {
    this.back?.response.end();
    this.back = { response, longPoll, written: acknowledged };
    this.abandoned = false;
    this.unacknowledged = this.unacknowledged.filter(([id]) => id > acknowledged);
    response.writeHead(200, { 'content-type': TEXT, 'x-content-type-options': 'nosniff' });
    response.on('close', () => {
      if (this.back?.response !== response) return;
      this.back = undefined;
      this.abandoned = true;
    });
    // Unless something comes at once, the client takes the path to be buffered and polls instead.
    if (!longPoll) this.send('noop');
    this.flush();
  }

  send(message: unknown) {
    this.lastSent += 1;
    this.unacknowledged.push([this.lastSent, [message]]);
    queueMicrotask(() => this.flush());
  }

  close() {
    this.send('close');
    this.flush();
    this.back?.response.end();
    this.back = undefined;
  }

  private flush() {
    const { back } = this;
    const due = back ? this.unacknowledged.filter(([id]) => id > back.written) : [];
    if (!back || due.length === 0) return;
    back.written = this.lastSent;
    back.response.write(frame(due));
    if (!back.longPoll) return;
    back.response.end();
    this.back = undefined;
  }
}

/** Serves one of the database's two streaming methods over WebChannel. */
export class WebChannel<S extends Stream> {
  readonly routes: Route[];
  private readonly sessions = new Map<string, Session<S>>();

  constructor(
    method: 'Listen' | 'Write',
    private readonly open: OpenStream<S>,
  ) {
    const path = new RegExp(`^/google.firestore.v1.Firestore/${method}/channel$`);
    this.routes = [
      { method: 'POST', path, answer: (request) => this.post(request) },
      { method: 'GET', path, answer: (request) => this.get(request) },
    ];
    setInterval(() => this.tend(), KEEP_ALIVE_MS).unref();
  }

  streams(): { stream: S; abandoned: boolean }[] {
    return [...this.sessions.values()];
  }

  forgetAll() {
    this.sessions.clear();
  }

  private post({ url, body }: Request) {
    const form = parseForm(body);
    if (url.searchParams.get('TYPE') === 'terminate') return this.terminate(url);
    if (url.searchParams.has('SID')) {
      const session = this.sessionOf(url);
      session.receive(form);
      return content(TEXT, frame(session.status()));
    }

    const id = newId();
    const session = new Session(this.open, viewerOf(form.get('headers') ?? ''));
    session.receive(form);
    this.sessions.set(id, session);
    return content(TEXT, frame([[0, ['c', id, '', 8, 12, 30_000]]]));
  }

  private get({ url, response }: Request) {
    const query = url.searchParams;
    if (query.get('TYPE') === 'terminate') return this.terminate(url);
    return this.sessionOf(url).attach(response, Number(query.get('AID')), query.get('CI') === '1');
  }

  private terminate(url: URL) {
    const id = url.searchParams.get('SID') ?? '';
    this.sessions.get(id)?.close();
    this.sessions.delete(id);
    return content(TEXT, '');
  }

  private sessionOf(url: URL) {
    return this.sessions.get(url.searchParams.get('SID') ?? '') ?? reject(400, 'Unknown SID');
  }

  private tend() {
    this.sessions.forEach((session, id) => {
      if (session.abandoned) this.sessions.delete(id);
      else session.send('noop');
    });
  }
}
