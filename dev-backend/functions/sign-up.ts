import type * as calls from '@/domain/account/signup-calls';

import { now } from '../engine/clock';
import type { Handlers } from '../engine/handlers';
import { createIdentity, identities } from '../engine/identities';
import { landingStats } from '../engine/platform';
import { refuse } from '../engine/refusal';
import { users, type User } from '../engine/users';
import { redeemEmailCode, requireSoundPassword } from './credentials';

type NewAccount = Pick<User, 'type' | 'status' | 'displayName' | 'profile'>;

function register({ email, password, ...answer }: calls.SignupRequest, account: NewAccount) {
  requireSoundPassword(password);
  const uid = createIdentity({ email, password });
  redeemEmailCode(answer, { purpose: 'signup', email });
  users.set(uid, {
    ...account,
    email: identities.require(uid).email,
    pushEnabled: true,
    createdAt: now(),
    updatedAt: now(),
  });
}

const requireName = (name = '') => name.trim() || refuse('invalid-argument', 'Нэрээ бичнэ үү.');

export const signUpFunctions: Handlers<typeof calls> = {
  signupAsRegular({ displayName, ...request }) {
    if (landingStats().regularAccessDisabled) {
      refuse('failed-precondition', 'Иргэдийн бүртгэл түр хаалттай байна.');
    }
    register(request, { type: 'regular', status: 'active', displayName, profile: {} });
  },

  signupAsOrg({ orgName, orgType, ...request }) {
    if (orgType !== 'soh' && orgType !== 'aan') {
      refuse('invalid-argument', 'Байгууллагын төрөл буруу байна.');
    }
    const profile = { orgName: requireName(orgName), orgType };
    register(request, { type: 'org', status: 'pending', profile });
  },

  signupAsCenter({ centerName, ...request }) {
    const profile = { centerName: requireName(centerName) };
    register(request, { type: 'center', status: 'pending', profile });
  },
};
