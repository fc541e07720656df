import { checkPassword } from '@/domain/credentials/password-rules';
import { signupAsChild, type ChildSignup } from '@/domain/school/account-calls';
import { ageProblem } from '@/domain/school/pupil-age';
import { isValidUsername, usernameToEmail } from '@/domain/school/login-name';

import type { Application } from './application';

export type LoginKind = ChildSignup['loginKind'];

/** The texts of the pupil's form; `username` is normalised as it is typed. */
export const EMPTY_CHILD_FIELDS = {
  name: '',
  age: '',
  school: '',
  className: '',
  username: '',
  email: '',
  password: '',
};

type ChildFields = typeof EMPTY_CHILD_FIELDS;

function commonProblem({ name, age, password }: ChildFields): string | null {
  if (!name.trim()) return 'Нэрээ бичнэ үү.';
  return ageProblem(Number(age)) ?? checkPassword(password).error;
}

function loginProblem(loginKind: LoginKind, { username, email }: ChildFields): string | null {
  if (loginKind === 'email') return email.trim() ? null : 'И-мэйл хаягаа оруулна уу.';
  return isValidUsername(username)
    ? null
    : 'Нэвтрэх нэр латин жижиг үсгээр эхэлж, 3-20 тэмдэгт байна. Жишээ: bat.bold';
}

/** The sign-up of a pupil, by user name or by e-mail address. */
export function childApplication(loginKind: LoginKind, fields: ChildFields): Application {
  const { username, password } = fields;
  const typedEmail = fields.email.trim();
  const byEmail = loginKind === 'email';
  const email = byEmail ? typedEmail.toLowerCase() : usernameToEmail(username);

  return {
    problem: commonProblem(fields) ?? loginProblem(loginKind, fields),
    codeAddress: byEmail ? typedEmail : undefined,
    login: { email, password },
    create: (proof) =>
      signupAsChild({
        ...(byEmail ? { loginKind, email, ...proof } : { loginKind, username }),
        password,
        displayName: fields.name.trim(),
        age: Number(fields.age),
        school: fields.school.trim() || undefined,
        className: fields.className.trim() || undefined,
      }),
    takenMessage: 'Энэ нэр эсвэл и-мэйл аль хэдийн бүртгэгдсэн байна.',
    next: '/child/qr',
  };
}
