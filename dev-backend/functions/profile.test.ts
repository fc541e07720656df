import { control } from '../control';
import { ACCOUNTS } from '../seed/accounts';
import { profileFunctions } from './profile';

const { updateUserProfile, updateAvatar, selfDeleteAccount } = profileFunctions;

beforeEach(() => control.reset());

test.each([
  ['household', { phone: '80554433' }, 'Код олдсонгүй'],
  ['household', { email: 'new@example.mn' }, 'Код олдсонгүй'],
  ['pupil', { phone: ACCOUNTS.household.phone }, 'дугаар бүртгэлтэй'],
] as const)('%s may not save %j', (who, updates, refusal) => {
  expect(() => control.call(who, updateUserProfile, { updates })).toThrow(refusal);
});

test('an account sets only the entries of its own type', () => {
  const profile = { orgName: 'Өргөө', language: 'en' } as const;
  control.call('collector', updateUserProfile, { updates: { profile } });
  expect(control.get('users/collector')?.profile).toEqual({ language: 'en' });
});

test('a photo must be an own upload, and only the own account can be deleted', () => {
  const photoURL = 'https://example.com/avatars/household/a.png';
  expect(() => control.call('household', updateAvatar, { photoURL })).toThrow('холбоос буруу');
  expect(() => control.call('household', selfDeleteAccount, { uid: 'org' })).toThrow('өөрийн');
});
