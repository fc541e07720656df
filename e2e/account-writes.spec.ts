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
      await app.press(/^Бүртгэл устгах/);
      await app.fill({ УСТГАХ: 'устгах' });
      await app.press('Устгах');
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

test('a new address whose answer is lost is not told as refused', async ({ app, backend }) => {
  await app.signIn('household', '/user/profile');
  await app.press('Засах');
  await app.field('И-мэйл').fill(NEWCOMER);
  await app.press('Хадгалах');
  await app.press('Код авах');
  await app.field('Баталгаажуулах код').fill(await backend.codeSentTo(NEWCOMER));
  backend.loseAnswer('updateUserProfile');
  await app.press('Баталгаажуулж хадгалах');
  await app.sees(/^Серверээс хариу ирсэнгүй/);
});
