import type * as calls from '@/domain/account/signup-calls';
import type * as pupilCalls from '@/domain/school/account-calls';
import { CHILD_CODE_LENGTH } from '@/domain/school/child-qr';
import { isValidUsername, usernameToEmail } from '@/domain/school/login-name';
import { ageProblem } from '@/domain/school/pupil-age';

import { now } from '../engine/clock';
import type { Handlers } from '../engine/handlers';
import { createIdentity, identities } from '../engine/identities';
import { newDigits } from '../engine/ids';
import { refuse } from '../engine/refusal';
import { isSwitchedOn } from '../engine/settings';
import { users, type User } from '../engine/users';
import { redeemEmailCode, requireSoundPassword } from './credentials';

type NewAccount = Omit<User, 'email' | 'pushEnabled'>;

/** Makes the sign-in and its `users` document, and returns the uid. */
export function createAccount(login: { email: string; password: string }, account: NewAccount) {
  requireSoundPassword(login.password);
  const uid = createIdentity(login);
  const { email } = identities.require(uid);
  users.set(uid, { ...account, email, pushEnabled: true, createdAt: now(), updatedAt: now() });
  return uid;
}

/**
 * The account is created first, so that a taken address is reported before a wrong code. A refused
 * code rolls it back.
 */
function register({ email, password, otpId, code }: calls.SignupRequest, account: NewAccount) {
  createAccount({ email, password }, account);
  redeemEmailCode({ otpId, code }, { purpose: 'signup', email });
}

function freeChildCode(): string {
  const childCode = newDigits(CHILD_CODE_LENGTH);
  return users.find({ childCode }) ? freeChildCode() : childCode;
}

const requireName = (name = '') => name.trim() || refuse('invalid-argument', 'Нэрээ бичнэ үү.');

type PupilDetails = Pick<pupilCalls.ChildSignup, 'displayName' | 'age' | 'school' | 'className'>;

/** A pupil's account, still without a sign-in, under a personal code that nobody has. */
export function newPupil({ displayName, age, school, className }: PupilDetails) {
  const objection = ageProblem(age);
  if (objection) refuse('invalid-argument', objection);
  return {
    type: 'child',
    status: 'active',
    displayName: requireName(displayName),
    childCode: freeChildCode(),
    profile: { age, school, className },
  } satisfies NewAccount;
}

export const signUpFunctions: Handlers<typeof calls> = {
  signupAsRegular({ displayName, ...request }) {
    if (isSwitchedOn('regularAccessDisabled')) {
      refuse('failed-precondition', 'Иргэдийн бүртгэл түр хаалттай байна.');
    }
    register(request, { type: 'regular', status: 'active', displayName, profile: {} });
  },

  signupAsOrg({ orgName, orgType, ...request }) {
    if (orgType !== 'soh' && orgType !== 'aan') {
      refuse('invalid-argument', 'Байгууллагын төрөл буруу байна.');
    }
    const displayName = requireName(orgName);
    const profile = { orgName: displayName, orgType };
    register(request, { type: 'org', status: 'pending', displayName, profile });
  },

  signupAsCenter({ centerName, ...request }) {
    const displayName = requireName(centerName);
    const profile = { centerName: displayName };
    register(request, { type: 'center', status: 'pending', displayName, profile });
  },
};

export const pupilAccountFunctions: Handlers<typeof pupilCalls> = {
  signupAsChild(request) {
    const pupil = newPupil(request);
    if (request.loginKind === 'email') return register(request, pupil);

    const { username, password } = request;
    if (!isValidUsername(username)) refuse('invalid-argument', 'Нэвтрэх нэр буруу байна.');
    // A pupil who has since added a real address still owns the name.
    if (users.find({ username })) refuse('already-exists', 'Энэ нэвтрэх нэр бүртгэлтэй байна.');
    createAccount({ email: usernameToEmail(username), password }, { ...pupil, username });
  },

  resolveLoginEmail({ email: asked }) {
    const owner = users
      .all()
      .find(({ username }) => username && usernameToEmail(username) === asked);
    const email = identities.get(owner?.id)?.email;
    return { email: email === asked ? undefined : email };
  },
};
