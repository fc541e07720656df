/*
 * Serves sign-in by password, account lookup and changes, and token refresh over HTTP. Routes that
 * take a token trace it back to an identity through `sessionOf`, and changing the password or
 * email also needs a recent sign-in. An email change takes two requests: the first stores it and
 * mails a link, and the second, made by opening the link, applies it.
 */
import * as v from 'valibot';

import { now } from '../engine/clock';
import { collection } from '../engine/collection';
import { config } from '../engine/config';
import {
  changeEmail,
  changePassword,
  findIdentity,
  identities,
  passwordMatches,
} from '../engine/identities';
import { sendMail } from '../engine/mail';
import { transact } from '../engine/store';
import { users } from '../engine/users';
import { json, parseForm, parseJson, reject, type Route } from './http';
import { page } from './page';
import { issueTokens, readToken, seconds, TOKEN_LIFETIME_SECONDS } from './tokens';

const RECENT_SIGN_IN_SECONDS = 300;
const MIN_PASSWORD_LENGTH = 6;
/**
 * Asks only for a single @ with something on both sides and no spaces, so 'a@b' passes.
 */
const EMAIL = /^[^\s@]+@[^\s@]+$/;

const text = v.string();
const emailChanges = collection<{ uid: string; email: string }>('_emailChanges');

/**
 * A token counts only while its `sessionVersion` equals the identity's, so a change of that number
 * turns away tokens issued before it.
 */
function sessionOf(use: 'id' | 'refresh', token: string) {
  const payload = readToken(use, token) ?? reject(400, 'INVALID_ID_TOKEN');
  const identity = identities.get(payload.sub) ?? reject(400, 'USER_NOT_FOUND');
  if (payload.sessionVersion !== identity.sessionVersion) reject(400, 'TOKEN_EXPIRED');
  return { uid: identity.id, email: identity.email, signedInAt: payload.auth_time };
}

function recentSessionOf(idToken: string) {
  const session = sessionOf('id', idToken);
  // Both sides are in seconds. A sign-in at 1000 still counts at 1300, a difference of 300, and is
  // turned away at 1301.
  if (seconds(now()) - session.signedInAt > RECENT_SIGN_IN_SECONDS) {
    reject(400, 'CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
  }
  return session;
}

function signedIn(uid: string, email: string) {
  return { localId: uid, email, expiresIn: String(TOKEN_LIFETIME_SECONDS), ...issueTokens(uid) };
}

function accounts(operation: string, run: (body: unknown) => object): Route {
  return {
    method: 'POST',
    path: new RegExp(`^/identitytoolkit.googleapis.com/v1/accounts:${operation}$`),
    answer: ({ body }) => json(run(parseJson(body))),
  };
}

export const identityRoutes: Route[] = [
  accounts('signInWithPassword', (body) => {
    const { email, password } = v.parse(v.object({ email: text, password: text }), body);
    if (!EMAIL.test(email)) reject(400, 'INVALID_EMAIL');
    const identity = findIdentity(email);
    // An unknown address and a wrong password get the same answer, so it does not tell which of
    // the two was at fault.
    if (!identity || !passwordMatches(identity.id, password)) {
      reject(400, 'INVALID_LOGIN_CREDENTIALS');
    }
    return signedIn(identity.id, identity.email);
  }),

  accounts('lookup', (body) => {
    const { idToken } = v.parse(v.object({ idToken: text }), body);
    const { uid, email, signedInAt } = sessionOf('id', idToken);
    // `signedInAt` is in seconds and `lastLoginAt` in milliseconds, hence the factor: 1000 becomes
    // '1000000'.
    const user = {
      localId: uid,
      email,
      emailVerified: true,
      providerUserInfo: [{ providerId: 'password', rawId: email, email }],
      createdAt: String(Number(users.get(uid)?.createdAt)),
      lastLoginAt: String(signedInAt * 1000),
    };
    return { users: [user] };
  }),

  accounts('update', (body) => {
    const { idToken, password } = v.parse(v.object({ idToken: text, password: text }), body);
    const { uid, email } = recentSessionOf(idToken);
    if (password.length < MIN_PASSWORD_LENGTH) reject(400, 'WEAK_PASSWORD');
    changePassword(uid, password);
    return signedIn(uid, email);
  }),

  accounts('sendOobCode', (body) => {
    const { idToken, newEmail } = v.parse(v.object({ idToken: text, newEmail: text }), body);
    const { uid, email } = recentSessionOf(idToken);
    if (!EMAIL.test(newEmail)) reject(400, 'INVALID_EMAIL');
    if (findIdentity(newEmail)) reject(400, 'EMAIL_EXISTS');
    // The id of the stored change ends the link, and the confirmation route finds the change by
    // it. The mail goes to the new address, so the sign-in stays as it was until someone opens the
    // link from there.
    const link = `${config.origin}/confirm-email/${emailChanges.add({ uid, email: newEmail }).id}`;
    sendMail({ to: newEmail, subject: 'И-мэйл хаягаа баталгаажуулна уу', text: link, link });
    return { email };
  }),

  {
    method: 'GET',
    path: /^\/confirm-email\/(\w+)$/,
    answer: ({ params: [changeId] }) => {
      const { id, uid, email } = emailChanges.require(changeId, 'Холбоос хүчингүй байна.');
      // The change and the removal of its record belong together, so that a link is used up once
      // it has worked.
      transact(() => {
        // Like the hosted service, this changes only the sign-in, not the `users` document.
        changeEmail(uid, email);
        emailChanges.delete(id);
      });
      return page('И-мэйл хаяг солигдлоо');
    },
  },

  {
    method: 'POST',
    path: /^\/securetoken.googleapis.com\/v1\/token$/,
    answer: ({ body }) => {
      const { uid, signedInAt } = sessionOf('refresh', parseForm(body).get('refresh_token') ?? '');
      // The original sign-in time is handed on, so that a refresh does not make an old sign-in
      // count as recent.
      const { idToken, refreshToken } = issueTokens(uid, signedInAt);
      return json({
        access_token: idToken,
        refresh_token: refreshToken,
        expires_in: String(TOKEN_LIFETIME_SECONDS),
      });
    },
  },
];
