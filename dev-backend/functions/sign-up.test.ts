import { control } from '../control';
import { changeEmail, findIdentity } from '../engine/identities';
import { ACCOUNTS } from '../seed/accounts';
import { credentialFunctions } from './credentials';
import { pupilAccountFunctions, signUpFunctions } from './sign-up';

const VISITOR = { uid: 'nobody' };
const LOGIN = { email: 'new@example.mn', password: 'secret12' };
const PUPIL = { password: LOGIN.password, displayName: 'Бат', age: 12 };

function codeFor(email: string) {
  const { otpId } = control.call(VISITOR, credentialFunctions.requestEmailOtp, {
    purpose: 'signup',
    email,
  });
  return { otpId, code: control.mailTo(email).at(-1)?.code ?? '' };
}

beforeEach(() => control.reset('accounts'));

test('a code for another address, or closed households, leave no account behind', () => {
  const signUp = (proof: ReturnType<typeof codeFor>) => () =>
    control.call(VISITOR, signUpFunctions.signupAsRegular, { ...LOGIN, ...proof });

  expect(signUp(codeFor('other@example.mn'))).toThrow('Код олдсонгүй');
  control.publish({ regularAccessDisabled: true });
  expect(signUp(codeFor(LOGIN.email))).toThrow('түр хаалттай');
  expect(findIdentity(LOGIN.email)).toBeUndefined();
});

test('a pupil who signs up by e-mail gets a personal code', () => {
  const { email } = LOGIN;
  control.call(VISITOR, pupilAccountFunctions.signupAsChild, {
    ...PUPIL,
    loginKind: 'email',
    email,
    ...codeFor(email),
  });

  expect(control.list('users', { email })).toMatchObject([
    { type: 'child', childCode: expect.stringMatching(/^\d{8}$/) },
  ]);
});

test('a user name stays taken after its owner has added an address', () => {
  const { uid, username } = ACCOUNTS.pupil;
  changeEmail(uid, LOGIN.email);

  expect(() =>
    control.call(VISITOR, pupilAccountFunctions.signupAsChild, {
      ...PUPIL,
      loginKind: 'username',
      username,
    }),
  ).toThrow('бүртгэлтэй');
});
