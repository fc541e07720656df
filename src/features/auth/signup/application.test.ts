import { fakeServer } from '@/testing/fake-server';

import { childApplication, EMPTY_CHILD_FIELDS } from './child-application';
import { accountApplication } from './signup-kinds';

const PROOF = { otpId: 'otp', code: '123456' };
const FIELDS = {
  email: ' Bat@Example.mn ',
  password: 'secret12',
  name: ' ',
  orgType: 'soh',
} as const;
const PUPIL = {
  ...EMPTY_CHILD_FIELDS,
  name: 'Бат',
  age: '12',
  username: 'bat',
  password: 'secret12',
};

test.each([
  ['regular', {}, null],
  ['org', { email: ' ' }, 'И-мэйл хаяг болон нууц үгээ оруулна уу.'],
  ['org', { password: '  ' }, 'Нууц үг дор хаяж 8 тэмдэгт байх ёстой.'],
  ['org', {}, 'Байгууллагын нэрээ оруулна уу.'],
  ['center', {}, 'Цэгийн нэрээ оруулна уу.'],
] as const)('the objection to a nameless %s with %j', (kind, change, problem) => {
  expect(accountApplication(kind, { ...FIELDS, ...change }).problem).toBe(problem);
});

test.each([
  [{ age: '5' }, null],
  [{ age: '19' }, null],
  [{ name: ' ', age: '', username: '1' }, expect.stringMatching(/^Нэрээ/)],
  [{ age: '', password: '' }, expect.stringMatching(/^Насаа/)],
  [{ age: '4' }, expect.stringMatching(/^Насаа/)],
  [{ age: '20' }, expect.stringMatching(/^Насаа/)],
  [{ password: 'short', username: '1' }, expect.stringMatching(/^Нууц үг/)],
  [{ username: 'admin' }, expect.stringMatching(/^Нэвтрэх нэр/)],
])('the objection to a pupil with %j', (change, problem) => {
  expect(childApplication('username', { ...PUPIL, ...change }).problem).toEqual(problem);
});

test('blank optional fields are left out, and only a pupil’s address is lower-cased', async () => {
  const { calls } = fakeServer({ signupAsRegular: () => null, signupAsChild: () => null });
  const pupil = childApplication('email', { ...PUPIL, email: FIELDS.email, school: '  ' });

  await accountApplication('regular', FIELDS).create(PROOF);
  await pupil.create(PROOF);

  const common = { password: 'secret12', ...PROOF };
  expect(pupil.codeAddress).toBe('Bat@Example.mn');
  expect(calls).toEqual([
    ['signupAsRegular', { ...common, email: 'Bat@Example.mn' }],
    [
      'signupAsChild',
      { ...common, loginKind: 'email', email: 'bat@example.mn', displayName: 'Бат', age: 12 },
    ],
  ]);
});
