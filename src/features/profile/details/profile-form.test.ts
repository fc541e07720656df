import { userProfileRecord, type UserProfile } from '@/core/identity/account';
import { usernameToEmail } from '@/domain/school/login-name';

import { buildUpdates, formFrom, needsCode, validate, type ProfileForm } from './profile-form';

const CONTACT = { displayName: 'Сарнай', email: 'a@b.mn', phone: '+97699112233' };
const OPEN = { from: '09:00', to: '18:00' };

const accountOf = (fields: Record<string, unknown>) => userProfileRecord.read('u1', fields);

const household = accountOf({ type: 'regular', ...CONTACT });
const org = accountOf({ type: 'org', ...CONTACT, profile: { orgName: 'Өргөө' } });
const pupil = accountOf({ type: 'child', displayName: 'Анужин', email: usernameToEmail('anu') });
const center = accountOf({
  type: 'center',
  ...CONTACT,
  profile: { centerName: 'Эко', acceptedMaterials: ['glass', 'paper'], weekHours: { mon: OPEN } },
});

type Case = [UserProfile, Partial<ProfileForm>, object];

test.each<Case>([
  [household, {}, {}],
  [pupil, {}, {}],
  [household, { displayName: '  ' }, { displayName: 'Нэр оруулна уу.' }],
  [household, { displayName: 'а'.repeat(51) }, { displayName: '50 тэмдэгтээс ихгүй.' }],
  [household, { email: 'a@b' }, { email: 'И-мэйл буруу байна.' }],
  [household, { email: '' }, {}],
  [org, { email: '' }, { email: 'И-мэйл шаардлагатай.' }],
  [household, { phone: '' }, { phone: 'Утасны дугаар буруу байна.' }],
  [org, { phone: '' }, {}],
  [pupil, { phone: '9911' }, { phone: 'Утасны дугаар буруу байна.' }],
  [household, { email: 'x', phone: '88001122' }, { email: expect.stringContaining('нэг дор') }],
  [org, { orgName: ' ' }, { orgName: 'Байгууллагын нэр оруулна уу.' }],
  [center, { centerName: '' }, { centerName: 'Цэгийн нэр оруулна уу.' }],
])('validation %#', (account, edits, errors) => {
  expect(validate({ ...formFrom(account), ...edits }, account)).toEqual(errors);
});

test.each<Case>([
  [center, {}, {}],
  [household, { displayName: ' Сарнай ', email: 'A@B.mn', phone: '99112233' }, {}],
  [household, { email: '', phone: '' }, {}],
  [
    household,
    { displayName: ' Номин ', email: 'N@b.mn' },
    { displayName: 'Номин', email: 'n@b.mn' },
  ],
  [org, { orgName: 'Шинэ ', centerName: 'Эко' }, { profile: { orgName: 'Шинэ' } }],
  [center, { weekHours: { mon: { ...OPEN } }, hoursNote: ' ' }, {}],
  [
    center,
    { weekHours: { mon: OPEN, tue: null } },
    { profile: { weekHours: { mon: OPEN, tue: null } } },
  ],
  [
    center,
    { acceptedMaterials: ['paper', 'glass'] },
    { profile: { acceptedMaterials: ['paper', 'glass'] } },
  ],
  [center, { acceptsWalkIns: true }, { profile: { acceptsWalkIns: true } }],
])('change set %#', (account, edits, updates) => {
  expect(buildUpdates({ ...formFrom(account), ...edits }, account)).toStrictEqual(updates);
});

test('a phone needs a code only where mail can reach the account; an e-mail always does', () => {
  expect(needsCode({ phone: '88001122' }, household)).toBe(true);
  expect(needsCode({ phone: '88001122' }, pupil)).toBe(false);
  expect(needsCode({ email: 'n@b.mn' }, pupil)).toBe(true);
  expect(needsCode({ displayName: 'Номин' }, household)).toBe(false);
});
