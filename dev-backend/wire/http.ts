import type { IncomingHttpHeaders, ServerResponse } from 'node:http';

import type { Refusal } from '../engine/refusal';

export interface Request {
  url: URL;
  headers: IncomingHttpHeaders;
  body: Buffer;
  /** The groups of the route's pattern, decoded. */
  params: string[];
  response: ServerResponse;
}

export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  body?: string | Uint8Array;
}

/** A route that returns nothing has taken over the response. */
export interface Route {
  method: 'GET' | 'POST' | 'PUT';
  path: RegExp;
  answer: (request: Request) => Reply | void | Promise<Reply | void>;
}

/** A request that is turned away; the message travels as `error.message`. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export function reject(status: number, message: string): never {
  throw new HttpError(status, message);
}

export function content(type: string, body: string | Uint8Array, status = 200): Reply {
  return { status, headers: { 'content-type': type }, body };
}

export const json = (value: unknown, status?: number) =>
  content('application/json; charset=utf-8', JSON.stringify(value), status);

/** A refusal in the form that callables and the database share. */
export function errorBody({ code, message }: Pick<Refusal, 'code' | 'message'>) {
  return { error: { status: code.toUpperCase().replaceAll('-', '_'), message } };
}

export function parseJson(text: Buffer | string): unknown {
  try {
    return JSON.parse(text.toString());
  } catch {
    return reject(400, 'The body is not JSON.');
  }
}

export const parseForm = (body: Buffer) => new URLSearchParams(body.toString());
