import { changeEmail, changePassword } from '../dev-backend/engine/identities';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import {
  CODE_STEP,
  confirmCode,
  logIn,
  NEW_PASSWORD,
  otherThan,
  signedIn,
} from './support/credentials';
import { expect, test } from './support/test';

test.describe('signing in', () => {
  const { email } = ACCOUNTS.org;

  test('says what was wrong, then takes a resent code and lasts a restart', async ({
    app,
    backend,
  }) => {
    await app.page.clock.install();
    await app.open('/login');
    await logIn(app, 'nobody@example.mn');
    await app.sees('Энэ и-мэйл хаягаар бүртгэл олдсонгүй.');
    await logIn(app, email, NEW_PASSWORD);
    await app.sees('Нууц үг буруу байна.');

    await logIn(app, email);
    await confirmCode(app, otherThan(await backend.codeSentTo(email)));
    await app.sees('Код буруу байна.');

    await expect(async () => {
      await app.page.clock.fastForward(1000);
      expect(await app.button('Кодыг дахин илгээх').count()).toBe(1);
    }).toPass({ intervals: [0] });
    await app.press('Кодыг дахин илгээх');
    await app.doesNotSee('Код буруу байна.');
    await confirmCode(app, await backend.codeSentTo(email));
    await app.isAt('/org');

    await app.restart();
    await expect(app.role('navigation')).toBeVisible();
    await app.isAt('/org');
  });

  const waysOut: Record<string, (app: App) => Promise<void>> = {
    'its back link': (app) => app.button('Буцах').last().click(),
    'the sign-up link': (app) => app.press('Бүртгэлгүй юу? Бүртгүүлэх'),
    'a restart': (app) => app.restart('/org'),
  };
  for (const [way, leave] of Object.entries(waysOut)) {
    test(`leaving the code step by ${way} leaves nobody signed in`, async ({ app }) => {
      await app.open('/login');
      await logIn(app, email);
      await app.sees(CODE_STEP);
      expect(await signedIn(app)).toBe(true);

      await leave(app);

      await expect.poll(() => signedIn(app)).toBe(false);
      await app.isAt(/^\/(login|signup)$/);
    });
  }

  const changes = {
    password: () => changePassword(ACCOUNTS.org.uid, NEW_PASSWORD),
    address: () => changeEmail(ACCOUNTS.org.uid, 'new@example.mn'),
  };
  for (const [what, change] of Object.entries(changes)) {
    test(`a session ended by a new ${what} says so at the next start, and does not shorten the next one`, async ({
      app,
    }) => {
      const stamp = `velm:session:${ACCOUNTS.org.uid}:startedAt`;
      await app.signIn('org', '/org');
      await expect.poll(() => app.stored(stamp)).not.toBeNull();

      change();
      await app.restart();

      await app.isAt('/login');
      await app.sees(/^Нэвтрэлт тань дууссан/);
      expect(await app.stored(stamp)).toBeNull();
    });
  }

  test('a code that cannot be sent signs the account out', async ({ app, backend }) => {
    backend.failCall('requestEmailOtp', 'Шуудан ажиллахгүй байна.');
    await app.open('/login');
    await logIn(app, email);

    await app.sees('Нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.');
    expect(await signedIn(app)).toBe(false);
  });

  test('says once that the last session ran out, and takes a suspended account to its notice', async ({
    app,
  }) => {
    const notice = /^Нэвтэрсэн 7 хоног дууссан/;
    await app.open('/login', { storage: { 'velm:session:expired': String(Date.now()) } });
    await app.sees(notice);
    expect(await app.stored('velm:session:expired')).toBeNull();

    await logIn(app, ACCOUNTS.suspended.email);
    await app.isAt('/suspended');
  });

  test('with codes switched off, an unapproved business resumes its onboarding', async ({
    app,
    backend,
  }) => {
    backend.publish({ userLoginOtpEnabled: false });
    await app.open('/login');
    await logIn(app, ACCOUNTS.pendingNoAddress.email);

    await app.isAt('/address');
    await app.sees('Алхам 1 / 2');
  });

  test('a pupil who has added an address still signs in by name', async ({ app }) => {
    changeEmail(ACCOUNTS.pupil.uid, 'anujin@example.mn');
    await app.open('/login');
    await logIn(app, 'anujin');

    await app.isAt('/child');
    expect(await app.stored('velm.login.email')).toBe(ACCOUNTS.pupil.email);
  });
});

test('after a reset only the new password works', async ({ app, backend }) => {
  const { email } = ACCOUNTS.household;
  await app.open('/login');
  await app.press('Нууц үг мартсан уу?');
  for (const name of ['anujin', ACCOUNTS.pupil.email]) {
    await app.fill({ 'И-мэйл': name });
    await app.press('Код илгээх');
    await app.sees(/^Энд И-МЭЙЛ хаягаа бичнэ үү/);
  }

  await app.fill({ 'И-мэйл': email });
  await app.press('Код илгээх');
  await app.fill({
    'Баталгаажуулах код': await backend.codeSentTo(email),
    'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
    'Яг дээрхтэй ижил': `${NEW_PASSWORD}!`,
  });
  await app.press('Нууц үг шинэчлэх');
  await app.sees('Хоёр нууц үг таарахгүй байна. Дахин шалгана уу.');
  await app.fill({ 'Яг дээрхтэй ижил': NEW_PASSWORD });
  await app.press('Нууц үг шинэчлэх');
  await app.sees('Нууц үг шинэчлэгдлээ');
  await app.isAt('/login');

  await logIn(app, email);
  await app.sees('Нууц үг буруу байна.');
  await logIn(app, email, NEW_PASSWORD);
  await app.sees(CODE_STEP);
});

test.describe('with households closed', () => {
  test('their sign-up locks, and reopens with what was typed', async ({ app, backend }) => {
    await app.open('/signup/regular');
    await app.fill({ 'И-мэйл': 'saraa@example.mn' });
    backend.publish({ regularAccessDisabled: true });
    await app.sees('Түр хугацаагаар хаалттай');
    backend.publish({ regularAccessDisabled: false });
    await expect(app.field('И-мэйл')).toHaveValue('saraa@example.mn');

    backend.publish({ regularAccessDisabled: true });
    await app.press('Буцах');
    await expect(app.button('Хувь хүн. Түр хугацаагаар хаалттай')).toBeDisabled();
    await expect(app.button(/^Байгууллага\. /)).toBeEnabled();
  });

  test('their sign-in is turned away, even when the settings are slow to arrive', async ({
    app,
    backend,
  }) => {
    backend.publish({ regularAccessDisabled: true });
    const letGo = backend.holdRead('public');
    await app.open('/login');
    await logIn(app, ACCOUNTS.household.email);
    await expect
      .poll(() => backend.get(`users/${ACCOUNTS.household.uid}`)?.lastActiveAt)
      .toBeTruthy();

    letGo();

    await app.isAt('/access-restricted');
    expect(await signedIn(app)).toBe(false);
    expect(backend.callsTo('requestEmailOtp')).toEqual([]);
  });
});
