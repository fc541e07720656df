import { matchesText } from '@/core/format/search';
import type * as calls from '@/domain/school/calls';
import { usernameToEmail } from '@/domain/school/login-name';

import type { Row } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { newDigits, newLetters } from '../../engine/ids';
import { users, type User } from '../../engine/users';
import { createAccount, newPupil } from '../sign-up';
import { sessionOf } from './sessions';
import { STAFF } from './store';

const MOST_MATCHES = 20;

function isSought(pupil: User, search: calls.PupilQuery): boolean {
  if ('code' in search) return pupil.childCode === search.code;
  const compact = search.query.toLowerCase().replace(/\s/g, '');
  return (
    compact !== '' &&
    ([pupil.childCode, pupil.username, pupil.email].includes(compact) ||
      matchesText(search.query, pupil.displayName))
  );
}

const asMatch = ({ id, displayName, childCode, username, profile }: Row<User>) => ({
  uid: id,
  displayName: displayName ?? '',
  childCode: childCode ?? '',
  username: username ?? null,
  school: profile.school ?? null,
  className: profile.className ?? null,
  age: profile.age ?? null,
});

export const pupilFunctions = {
  findChildForHandin(search, caller) {
    caller.require(...STAFF);
    const pupils = users.where((user) => user.type === 'child' && isSought(user, search));
    return { children: pupils.slice(0, MOST_MATCHES).map(asMatch) };
  },

  staffCreateChild({ sessionId, ...details }, caller) {
    const collector = caller.require(...STAFF);
    const school = sessionId && sessionOf(collector, sessionId).schoolName;
    const pupil = newPupil({ ...details, school });
    const username = `s${pupil.childCode}`;
    const password = newLetters(6) + newDigits(3);
    const uid = createAccount(
      { email: usernameToEmail(username), password },
      { ...pupil, username },
    );
    return { uid, childCode: pupil.childCode, username, password };
  },
} satisfies Partial<Handlers<typeof calls>>;
