/*
 * Checks the life of an e-mailed code from its request to the password reset. Each test starts
 * with an emptied store and newly seeded accounts. sendCode requests a code as the household
 * account and takes it from the outbox, and reset redeems it with no one signed in. The expected
 * error texts matter, since they tell which check refused the code.
 */
import { advanceClock } from '../engine/clock';
import { callerFor } from '../engine/handlers';
import { passwordMatches } from '../engine/identities';
import { outbox } from '../engine/mail';
import { clearStore } from '../engine/store';
import { ACCOUNTS, seedAccounts } from '../seed/accounts';
import { runAs } from '../wire/callables';
import { credentialFunctions } from './credentials';

const { household, org } = ACCOUNTS;
const NEW_PASSWORD = 'Fresh2025';

beforeEach(() => {
  clearStore();
  seedAccounts();
});

function sendCode(purpose: 'reset' | 'login') {
  const caller = callerFor(household.uid);
  const { otpId } = credentialFunctions.requestEmailOtp(
    { purpose, email: household.email },
    caller,
  );
  return { otpId, code: outbox.find({ to: household.email })?.code ?? '' };
}

const reset = (answer: { otpId: string; code: string }, email = household.email) =>
  runAs(undefined, (caller) =>
    credentialFunctions.resetPasswordWithOtp(
      { ...answer, email, newPassword: NEW_PASSWORD },
      caller,
    ),
  );

test('a code resets the password of its own address, once', () => {
  const answer = sendCode('reset');
  // The wrong address is refused before a guess is counted or the code deleted, so the same answer
  // still works on the next line.
  expect(() => reset(answer, org.email)).toThrow('Код олдсонгүй');
  reset(answer);
  expect(passwordMatches(household.uid, NEW_PASSWORD)).toBe(true);
  expect(() => reset(answer)).toThrow('Код олдсонгүй');
});

test('a sign-in code resets nothing', () => {
  expect(() => reset(sendCode('login'))).toThrow('Код олдсонгүй');
});

test('a code is dead after five wrong guesses', () => {
  const answer = sendCode('reset');
  for (let guess = 0; guess < 5; guess++) {
    expect(() => reset({ ...answer, code: 'wrong' })).toThrow('Код буруу');
  }
  // Even the right code is refused here, because the number of wrong guesses is checked before the
  // code itself.
  expect(() => reset(answer)).toThrow('Хэт олон');
});

test('a code is dead after ten minutes', () => {
  const answer = sendCode('reset');
  advanceClock({ minutes: 10 });
  expect(() => reset(answer)).toThrow('хугацаа дууссан');
});
