/*
 * Walks through signing up, signing in and resetting a password in the browser, with the
 * development backend behind it. The tests fill fields by their visible Mongolian labels, fetch
 * codes from the mail the backend has sent, and then check both the route reached and what the
 * backend or the browser stored. Many of them turn on one fact: Firebase holds a signed-in user as
 * soon as the password is accepted, before the code is confirmed. Leaving or failing in between
 * must therefore sign that user out again.
 */
import { settings } from '@/settings';

import { config } from '../dev-backend/engine/config';
import { changeEmail } from '../dev-backend/engine/identities';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { expect, test } from './support/test';

const NEW_PASSWORD = 'Fresh-pass42';
const CODE_STEP = 'Баталгаажуулах код илгээлээ';
const SIGN_IN_REQUEST = 'signInWithPassword';

/**
 * Firebase Auth keeps its user in browser storage under this key, so the answer covers a password
 * sign-in whose code is still awaited, whatever the screen shows.
 */
const signedIn = async (app: App) =>
  (await app.stored(`firebase:authUser:${settings.firebase.apiKey}:[DEFAULT]`)) !== null;

async function fill(app: App, fields: Record<string, string>) {
  for (const [name, text] of Object.entries(fields)) await app.field(name).fill(text);
}

async function logIn(app: App, address: string, password = config.password) {
  await fill(app, { 'И-мэйл эсвэл нэвтрэх нэр': address, 'Нууц үг': password });
  await app.press('Нэвтрэх');
}

async function confirmCode(app: App, code: string) {
  await fill(app, { 'Баталгаажуулах код': code });
  await app.press('Баталгаажуулах');
}

/**
 * Gives a well-formed code that is sure to be wrong: '000000' unless that happens to be the right
 * one, and then '111111'.
 */
const otherThan = (code: string) => (code === '000000' ? '111111' : '000000');

test.describe('the landing', () => {
  test('switches the language and leads to the public pages', async ({ app }) => {
    await app.open('/signup');
    await app.press('Switch to English');
    await app.sees('CREATE A NEW ACCOUNT');
    await app.press('Монгол хэл рүү шилжих');

    const pages = {
      'Бидний тухай': '/about',
      'Заавар, тусламж': '/help',
      'Нууцлалын бодлого': '/policy',
    };
    // Each round must end back on /signup, because the next one opens the menu from there. The
    // pattern matches the row's title and full stop, and leaves the description after it free.
    for (const [row, route] of Object.entries(pages)) {
      await app.press('Цэс');
      await app.press(new RegExp(`^${row}\\. `));
      await app.isAt(route);
      await app.press('Буцах');
      await app.isAt('/signup');
    }

    await app.press('Цэс');
    await app.press(/^Танилцуулга видео\. /);
    await app.isAt('/intro');
    // Opening the video from the menu must leave this key unset.
    expect(await app.stored('velm:intro:v1')).toBeNull();
  });

  test('and the sign-in page lead to each other, keeping the kind of account', async ({ app }) => {
    await app.open('/signup');
    // The chosen kind travels in the address: `center` goes to /login as `?type=center` and comes
    // back as /signup/center.
    await app.press(/^Дахивар нөөцийн цэг\. /);
    await app.press('Бүртгэлтэй юу? Нэвтрэх');
    await app.isAt('/login?type=center');
    await app.press('Бүртгэлгүй юу? Бүртгүүлэх');
    await app.isAt('/signup/center');

    // `collector` has no such way back and ends on the general sign-up page.
    await app.open('/login?type=collector');
    await app.press('Бүртгэлгүй юу? Бүртгүүлэх');
    await app.isAt('/signup');
  });
});

test.describe('signing up', () => {
  test('a household confirms its address; a failed sign-in is retried alone', async ({
    app,
    backend,
  }) => {
    await app.open('/signup');
    await app.press(/^Хувь хүн\. /);
    await fill(app, { 'И-мэйл': 'saraa@example.mn', 'Дор хаяж 8 тэмдэгт': NEW_PASSWORD });
    await app.press('Бүртгүүлэх');
    // Five digits are turned down with a request for six, and the same step then takes the real
    // code.
    await confirmCode(app, '12345');
    await app.sees('6 оронтой код оруулна уу.');

    // Only the sign-in that follows the sign-up is made to fail, so the account exists by the time
    // the error shows.
    const undo = backend.failRequest(SIGN_IN_REQUEST, 400, 'INVALID_LOGIN_CREDENTIALS');
    await confirmCode(app, await backend.codeSentTo('saraa@example.mn'));
    await app.sees('Бүртгэл үүссэн ч нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.');
    undo();
    // The second press must repeat the sign-in alone. Calling `signupAsRegular` again would ask
    // for an account that is already there, hence the count of one below.
    await app.press('Баталгаажуулах');

    await app.isAt('/welcome');
    expect(backend.callsTo('signupAsRegular')).toHaveLength(1);
  });

  test('an organisation reaches its address step, and its e-mail is then taken', async ({
    app,
    otherApp,
    backend,
  }) => {
    const email = 'office@example.mn';
    // Run in two separate browsers with the same address: the first application creates the
    // account, and the second meets it.
    const apply = async (phone: App) => {
      await phone.open('/signup/org');
      await fill(phone, {
        'Байгууллагын нэр': ' Од ХХК ',
        'И-мэйл': email,
        'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
      });
      await phone.press(/^ААН — /);
      await phone.press('Бүртгүүлэх');
    };

    await apply(app);
    await confirmCode(app, await backend.codeSentTo(email));
    await app.sees('Бүртгэл амжилттай үүслээ');
    await app.isAt('/address');
    // The name was typed with a space at either end and is stored without them.
    expect(backend.list('users', { email })).toMatchObject([
      { type: 'org', status: 'pending', profile: { orgName: 'Од ХХК', orgType: 'aan' } },
    ]);

    // The refusal comes straight after the form, with no code entered in this browser.
    await apply(otherApp);
    await otherApp.sees('Энэ и-мэйл хаягаар бүртгэл аль хэдийн үүссэн байна.');
  });

  const byCode = [
    { kind: 'center', fields: { 'Цэгийн нэр': 'Од' }, next: '/address' },
    { kind: 'child', fields: { 'Таны нэр': 'Болд', Нас: '12' }, next: '/child/qr' },
  ] as const;
  for (const { kind, fields, next } of byCode) {
    test(`a "${kind}" account is made only by the right code`, async ({ app, backend }) => {
      const email = 'od@example.mn';
      await app.open(`/signup/${kind}`);
      // The child form starts out asking for a user name, as the pupil test below relies on. An
      // e-mail address has to be chosen first.
      if (kind === 'child') await app.press(/^И-мэйл — /);
      await fill(app, {
        ...fields,
        'И-мэйл': ' Od@Example.mn',
        'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
      });
      await app.press('Бүртгүүлэх');
      const code = await backend.codeSentTo(email);
      await confirmCode(app, otherThan(code));
      await app.sees('Код буруу байна.');
      // A wrong code must leave no account behind. The same code step then still accepts the right
      // one.
      expect(backend.list('users', { email })).toEqual([]);

      await confirmCode(app, code);
      await app.isAt(next);
      expect(backend.list('users', { email })).toMatchObject([{ type: kind }]);
    });
  }

  test('a pupil takes a user name and signs in with it, all without a code', async ({
    app,
    otherApp,
    backend,
  }) => {
    await app.open('/signup/child');
    // Two values here are odd on purpose. The age '1a23' must arrive as 12: without the letter it
    // is 123, of which two digits are kept. The name 'Anujin' belongs to a seeded pupil, and the
    // capital does not make it a different one.
    await fill(app, {
      'Таны нэр': 'Болд',
      Нас: '1a23',
      'Нэвтрэх нэр': 'Anujin',
      'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
    });
    await app.press('Бүртгүүлэх');
    await app.sees('Энэ нэр эсвэл и-мэйл аль хэдийн бүртгэгдсэн байна.');

    // Sent as 'batbold', without the space and in lower case. The other fields keep what was typed
    // before the refusal.
    await fill(app, { 'Нэвтрэх нэр': 'Bat Bold' });
    await app.press('Бүртгүүлэх');
    await app.isAt('/child/qr');
    // The attempt with the taken name was the first call, so the accepted one is the second.
    expect(await backend.received('signupAsChild', 2)).toEqual({
      loginKind: 'username',
      username: 'batbold',
      password: NEW_PASSWORD,
      displayName: 'Болд',
      age: 12,
    });

    // A second browser has no session from the sign-up, so the name and password have to work by
    // themselves, again whatever the capitals.
    await otherApp.open('/login');
    await logIn(otherApp, 'BatBold', NEW_PASSWORD);
    await otherApp.isAt('/child');
    expect(backend.callsTo('requestEmailOtp')).toEqual([]);
  });
});

test.describe('signing in', () => {
  const { email } = ACCOUNTS.org;

  test('says what was wrong, then takes a resent code and lasts a restart', async ({
    app,
    backend,
  }) => {
    // Must come before the page is opened, so that the page's timers run on the clock that is
    // moved below.
    await app.page.clock.install();
    await app.open('/login');
    await logIn(app, 'nobody@example.mn');
    await app.sees('Энэ и-мэйл хаягаар бүртгэл олдсонгүй.');
    await logIn(app, email, NEW_PASSWORD);
    await app.sees('Нууц үг буруу байна.');

    await logIn(app, email);
    await confirmCode(app, otherThan(await backend.codeSentTo(email)));
    await app.sees('Код буруу байна.');

    // Each try moves the page's clock on by a second and looks once for the resend button. The
    // wait thus costs little real time and does not depend on how long the countdown is.
    await expect(async () => {
      await app.page.clock.fastForward(1000);
      expect(await app.button('Кодыг дахин илгээх').count()).toBe(1);
    }).toPass({ intervals: [0] });
    await app.press('Кодыг дахин илгээх');
    // The complaint was about the old code and must go once a new one is asked for.
    await app.doesNotSee('Код буруу байна.');
    await confirmCode(app, await backend.codeSentTo(email));
    await app.isAt('/org');

    await app.restart();
    await expect(app.role('navigation')).toBeVisible();
    await app.isAt('/org');
  });

  // The restart aims at /org, where a session that was wrongly kept would let the user stay.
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
      // Shows that there is something to undo. Without this check the test would also pass if the
      // user had never been signed in.
      expect(await signedIn(app)).toBe(true);

      await leave(app);

      await expect.poll(() => signedIn(app)).toBe(false);
      await app.isAt(/^\/(login|signup)$/);
    });
  }

  test('a password accepted after the page has closed is signed out again', async ({
    app,
    backend,
  }) => {
    // Keeps the password request unanswered, so that the page can be left while it is under way.
    const letGo = backend.holdRequest(SIGN_IN_REQUEST);
    await app.open('/login');
    await logIn(app, email);
    // The marker shows that the sign-in has begun. Going back any earlier could leave before there
    // was an attempt to abandon.
    await expect.poll(() => app.stored('velm:session:unfinished')).not.toBeNull();
    await app.press('Буцах');
    await app.isAt('/signup');

    letGo();

    // The marker goes when the late answer has been dealt with. Only then does a single look at
    // the stored user prove anything.
    await expect.poll(() => app.stored('velm:session:unfinished')).toBeNull();
    expect(await signedIn(app)).toBe(false);
    await app.isAt('/signup');
  });

  test('a code that cannot be sent signs the account out', async ({ app, backend }) => {
    // The password is still accepted; only the call that sends the code fails. The user must be
    // gone by the time the error is on the screen.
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
    // The notice uses up its own marker, so opening the page again does not repeat it.
    expect(await app.stored('velm:session:expired')).toBeNull();

    await logIn(app, ACCOUNTS.suspended.email);
    await app.isAt('/suspended');
  });

  test('with codes switched off, an unapproved business resumes its onboarding', async ({
    app,
    backend,
  }) => {
    // Published before the page opens. The password alone then signs the account in, and it lands
    // on the address step it never finished.
    backend.publish({ userLoginOtpEnabled: false });
    await app.open('/login');
    await logIn(app, ACCOUNTS.pendingNoAddress.email);

    await app.isAt('/address');
    await app.sees('Алхам 1 / 2');
  });

  test('a pupil who has added an address still signs in by name', async ({ app }) => {
    // The address is changed in the backend directly. The name must still find the account
    // afterwards.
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
  // A user name is not enough here: the hint asks for an e-mail address.
  await fill(app, { 'И-мэйл': 'anujin' });
  await app.press('Код илгээх');
  await app.sees(/^Энд И-МЭЙЛ хаягаа бичнэ үү/);

  await fill(app, { 'И-мэйл': email });
  await app.press('Код илгээх');
  // The repeated password differs by one '!'. After the refusal only that field is corrected, so
  // the code and the first password must have been kept.
  await fill(app, {
    'Баталгаажуулах код': await backend.codeSentTo(email),
    'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
    'Яг дээрхтэй ижил': `${NEW_PASSWORD}!`,
  });
  await app.press('Нууц үг шинэчлэх');
  await app.sees('Хоёр нууц үг таарахгүй байна. Дахин шалгана уу.');
  await fill(app, { 'Яг дээрхтэй ижил': NEW_PASSWORD });
  await app.press('Нууц үг шинэчлэх');
  await app.sees('Нууц үг шинэчлэгдлээ');
  await app.isAt('/login');

  // `logIn` falls back on the seeded password, which must now be refused. For the new one,
  // reaching the code step is proof enough.
  await logIn(app, email);
  await app.sees('Нууц үг буруу байна.');
  await logIn(app, email, NEW_PASSWORD);
  await app.sees(CODE_STEP);
});

test.describe('with households closed', () => {
  test('their sign-up locks, and reopens with what was typed', async ({ app, backend }) => {
    await app.open('/signup/regular');
    await fill(app, { 'И-мэйл': 'saraa@example.mn' });
    // The setting changes while the form is open, so the page has to follow it live, without a
    // reload and without losing the typed address.
    backend.publish({ regularAccessDisabled: true });
    await app.sees('Түр хугацаагаар хаалттай');
    backend.publish({ regularAccessDisabled: false });
    await expect(app.field('И-мэйл')).toHaveValue('saraa@example.mn');

    backend.publish({ regularAccessDisabled: true });
    await app.press('Буцах');
    // The notice is part of the disabled choice's name. Organisations stay open, as the setting
    // concerns households alone.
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
    // A changed user record shows that the sign-in went through while the settings were still held
    // back. Releasing them sooner would not test the late arrival.
    await expect
      .poll(() => backend.get(`users/${ACCOUNTS.household.uid}`)?.lastActiveAt)
      .toBeTruthy();

    letGo();

    await app.isAt('/access-restricted');
    expect(await signedIn(app)).toBe(false);
    // The account is turned away before a code is asked for, so no mail goes out.
    expect(backend.callsTo('requestEmailOtp')).toEqual([]);
  });
});
