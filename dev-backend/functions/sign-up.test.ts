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

test('staff see a new business under the name that it gave', () => {
  const request = (email: string) => ({ ...LOGIN, email, ...codeFor(email) });
  const org = { ...request('org@example.mn'), orgName: ' Acme ', orgType: 'aan' as const };
  control.call(VISITOR, signUpFunctions.signupAsOrg, org);
  const center = { ...request('center@example.mn'), centerName: 'Point' };
  control.call(VISITOR, signUpFunctions.signupAsCenter, center);

  const nameOf = ({ email }: typeof LOGIN) => control.list('users', { email })[0]?.displayName;
  expect([nameOf(org), nameOf(center)]).toEqual(['Acme', 'Point']);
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
