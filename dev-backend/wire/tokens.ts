import * as v from 'valibot';

import type { Viewer } from '../engine/access';
import { now } from '../engine/clock';
import { identities } from '../engine/identities';
import { sign } from '../engine/signing';
import { users } from '../engine/users';

export const TOKEN_LIFETIME_SECONDS = 3600;

const payloadSchema = v.looseObject({ sub: v.string(), auth_time: v.number() });

export const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

function mint(use: 'id' | 'refresh', payload: object) {
  const signed = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${signed}.${sign(use, signed)}`;
}

/** The tokens of a sign-in. The claims are those of the `users` document at this moment. */
export function issueTokens(uid: string, signedInAt = seconds(now())) {
  const { email, claims, sessionVersion } = identities.require(uid);
  const { type, status } = users.get(uid) ?? {};
  const session = { sub: uid, auth_time: signedInAt, sessionVersion };
  const iat = seconds(now());
  return {
    idToken: mint('id', {
      ...(claims ?? { type, status, admin: type === 'admin' }),
      ...session,
      email,
      iat,
      exp: iat + TOKEN_LIFETIME_SECONDS,
      firebase: { sign_in_provider: 'password' },
    }),
    refreshToken: mint('refresh', session),
  };
}

/** The payload of a token that this server issued. Expiry is ignored, as tests move the clock. */
export function readToken(use: 'id' | 'refresh', token: string) {
  const [header, payload = '', signature] = token.split('.');
  if (signature !== sign(use, `${header}.${payload}`)) return undefined;
  return v.parse(payloadSchema, JSON.parse(Buffer.from(payload, 'base64url').toString()));
}

/** Who is behind an `Authorization` header; nobody when it holds no valid token. */
export function viewerOf(authorization = ''): Viewer | undefined {
  const payload = readToken('id', /Bearer (\S+)/.exec(authorization)?.[1] ?? '');
  return payload && { uid: payload.sub, type: payload.type, admin: payload.admin };
}
