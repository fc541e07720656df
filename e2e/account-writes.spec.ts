import { config } from '../dev-backend/engine/config';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import {
  CODE_STEP,
  confirmCode,
  logIn,
  NEW_PASSWORD,
  SIGN_IN_REQUEST,
} from './support/credentials';
import { expect, test } from './support/test';

const { household } = ACCOUNTS;
const NEWCOMER = 'saraa@example.mn';
const NO_ANSWER = /^Серверээс хариу ирсэнгүй/;

async function deleteAccount(app: App) {
  await app.press(/^Бүртгэл устгах/);
  await app.fill({ УСТГАХ: 'устгах' });
  await app.press('Устгах');
}

interface Write {
  /** The call or request that is slow. */
  held: string;
  start: (app: App, codeSentTo: (address: string) => Promise<string>) => Promise<unknown>;
  wayOut: (app: App) => ReturnType<App['button']>;
  outcome: (app: App) => Promise<unknown>;
}

const WRITES: Record<string, Write> = {
  'a sign-in': {
    held: SIGN_IN_REQUEST,
    async start(app) {
      await app.open('/login');
      await logIn(app, household.email);
    },
    wayOut: (app) => app.button('Бүртгэлгүй юу? Бүртгүүлэх'),
    outcome: (app) => app.sees(CODE_STEP),
  },
  'a sign-up': {
    held: 'signupAsRegular',
    async start(app, codeSentTo) {
      await app.open('/signup/regular');
      await app.fill({ 'И-мэйл': NEWCOMER, 'Дор хаяж 8 тэмдэгт': NEW_PASSWORD });
      await app.press('Бүртгүүлэх');
      await confirmCode(app, await codeSentTo(NEWCOMER));
    },
    wayOut: (app) => app.button('Бүртгэлтэй юу? Нэвтрэх'),
    outcome: (app) => app.isAt('/welcome'),
  },
  'the code for a new password': {
    held: 'requestEmailOtp',
    async start(app) {
      await app.open('/forgot-password');
      await app.fill({ 'И-мэйл': household.email });
      await app.press('Код илгээх');
    },
    wayOut: (app) => app.field('И-мэйл'),
    outcome: (app) => app.sees(household.email),
  },
  'the deletion of an account': {
    held: 'selfDeleteAccount',
    async start(app) {
      await app.signIn('household', '/user/profile');
      await deleteAccount(app);
    },
    wayOut: (app) => app.button('Болих'),
    outcome: (app) => app.isAt(/^\/(intro|signup)/),
  },
};

for (const [name, { held, start, wayOut, outcome }] of Object.entries(WRITES)) {
  test(`nobody leaves the page before the answer to ${name}`, async ({ app, backend }) => {
    const release = held === SIGN_IN_REQUEST ? backend.holdRequest(held) : backend.holdCall(held);
    await start(app, backend.codeSentTo);
    await expect(app.page.getByTestId('cover').last()).toBeVisible();
    await expect(wayOut(app)).toBeDisabled();

    release();
    await outcome(app);
    await expect(app.page.getByTestId('cover')).toHaveCount(0);
  });
}

test('a log-in on a silent line lets go of the screen within seconds', async ({ app, backend }) => {
  await app.page.clock.install();
  await app.open('/login');
  backend.holdRequest(SIGN_IN_REQUEST);
  await logIn(app, household.email);
  await expect(app.page.getByTestId('cover').last()).toBeVisible();
  await app.page.clock.runFor(16_000);
  await expect(app.button('Нэвтрэх')).toBeEnabled();
  await expect(app.field('И-мэйл эсвэл нэвтрэх нэр')).toHaveValue(household.email);
});

test('only an account that is gone is left when its deletion fails', async ({ app, backend }) => {
  await app.signIn('household', '/user/profile');
  const accept = backend.failCall('selfDeleteAccount', 'Хэтэвчинд үлдэгдэл байна.');
  await deleteAccount(app);
  await app.sees('Бүртгэл устгахад алдаа гарлаа. Дахин оролдоно уу.');
  accept();

  const reconnect = backend.failRequest('selfDeleteAccount');
  await deleteAccount(app);
  await app.sees(NO_ANSWER);
  reconnect();

  backend.loseAnswer('selfDeleteAccount');
  await deleteAccount(app);
  await app.isAt('/login');
});

test('a new password without an answer is not told as refused', async ({ app, backend }) => {
  await app.signIn('household', '/user/profile');
  await app.press(/^Нууц үг солих/);
  await app.fill({
    'Одоогийн нууц үг': config.password,
    'Шинэ нууц үг': NEW_PASSWORD,
    'Шинэ нууц үг давтах': NEW_PASSWORD,
  });
  backend.failRequest('accounts:update');
  await app.press('Шинэчлэх');
  await app.sees(NO_ANSWER);
});

test('a place without an answer is not told as refused', async ({ app, backend }) => {
  await app.signIn('org', '/profile/address');
  await app.press('Засах');
  await app.field('Дэлгэрэнгүй хаяг').fill('12-р байр');
  backend.loseAnswer('setMainAddress');
  await app.press('Хадгалах');
  await app.sees(NO_ANSWER);
});

test('a new name or address whose answer is lost is not told as refused', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/profile');
  await app.press('Засах');
  await app.field('Нэр').fill('Сараа');
  const mend = backend.loseAnswer('updateUserProfile');
  await app.press('Хадгалах');
  await app.sees(NO_ANSWER);
  mend();

  await app.field('И-мэйл').fill(NEWCOMER);
  await app.press('Хадгалах');
  await app.press('Код авах');
  await app.field('Баталгаажуулах код').fill(await backend.codeSentTo(NEWCOMER));
  backend.loseAnswer('updateUserProfile');
  await app.press('Баталгаажуулж хадгалах');
  await expect(app.role('dialog')).toContainText('Серверээс хариу ирсэнгүй');
});
