import { checkPassword } from './password-rules';

test.each([
  ['abcde12', 'Нууц үг дор хаяж 8 тэмдэгт байх ёстой.', false],
  ['abcd1234', 'Нууц үгэнд дор хаяж 5 үсэг байх ёстой.', false],
  ['нууцүгээ12', 'Нууц үгэнд дор хаяж 5 үсэг байх ёстой.', true],
  ['abcdefg1', 'Нууц үгэнд дор хаяж 2 тоо байх ёстой.', false],
  ['Abcde123', null, false],
  ['abcde 12', null, true],
])('%s: %s', (password, error, hasSpecial) => {
  expect(checkPassword(password)).toEqual({ ok: error === null, error, hasSpecial });
});
