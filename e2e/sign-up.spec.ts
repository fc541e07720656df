import { changeEmail, changePassword } from '../dev-backend/engine/identities';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import {
  confirmCode,
  logIn,
  NEW_PASSWORD,
  otherThan,
  signedIn,
  SIGN_IN_REQUEST,
} from './support/credentials';
import { expect, test } from './support/test';

const NO_ANSWER = /^Серверээс хариу ирсэнгүй/;
const NAME_TAKEN = 'Энэ нэр эсвэл и-мэйл аль хэдийн бүртгэгдсэн байна.';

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
    expect(await app.stored('velm:intro:v1')).toBeNull();
  });

  test('and the sign-in page lead to each other, keeping the kind of account', async ({ app }) => {
    await app.open('/signup');
    await app.press(/^Дахивар нөөцийн цэг\. /);
    await app.press('Бүртгэлтэй юу? Нэвтрэх');
    await app.isAt('/login?type=center');
    await app.press('Бүртгэлгүй юу? Бүртгүүлэх');
    await app.isAt('/signup/center');

    await app.open('/login?type=collector');
    await app.press('Бүртгэлгүй юу? Бүртгүүлэх');
    await app.isAt('/signup');
  });
});

async function applyAsHousehold(app: App, email: string, password: string) {
  await app.open('/signup');
  await app.press(/^Хувь хүн\. /);
  await app.fill({ 'И-мэйл': email, 'Дор хаяж 8 тэмдэгт': password });
  await app.press('Бүртгүүлэх');
}

async function applyAsPupil(app: App, username: string) {
  await app.open('/signup/child');
  await app.fill({
    'Таны нэр': 'Болд',
    Нас: '12',
    'Нэвтрэх нэр': username,
    'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
  });
  await app.press('Бүртгүүлэх');
}

test.describe('signing up', () => {
  test('a household confirms its address, and tries again after a failed sign-in', async ({
    app,
    backend,
  }) => {
    await applyAsHousehold(app, 'saraa@example.mn', NEW_PASSWORD);
    await confirmCode(app, '12345');
    await app.sees('6 оронтой код оруулна уу.');

    const undo = backend.failRequest(SIGN_IN_REQUEST, 400, 'INVALID_LOGIN_CREDENTIALS');
    await confirmCode(app, await backend.codeSentTo('saraa@example.mn'));
    await app.sees('Бүртгэл үүссэн ч нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.');
    undo();
    await app.page.route(/signInWithPassword/, (route) => route.abort(), { times: 1 });
    await Promise.all([app.page.waitForEvent('requestfailed'), app.press('Баталгаажуулах')]);
    await expect(app.button('Баталгаажуулах')).toBeEnabled();
    await app.doesNotSee(/Firebase/, 'Бүртгэхэд алдаа гарлаа. Дахин оролдоно уу.');
    // Also from the form, where another code could not be sent.
    await app.button('Буцах').last().click();
    await app.press('Бүртгүүлэх');

    await app.isAt('/welcome');
  });

  test('a pupil whose answer was lost finds the name taken, and logs in with it', async ({
    app,
    backend,
  }) => {
    const mend = backend.loseAnswer('signupAsChild');
    await applyAsPupil(app, 'bold');
    await app.sees(NO_ANSWER);
    mend();
    await app.press('Бүртгүүлэх');
    await app.sees(NAME_TAKEN);

    await app.press('Бүртгэлтэй юу? Нэвтрэх');
    await logIn(app, 'bold', NEW_PASSWORD);
    await app.isAt('/child');
  });

  test('no pupil gets into the account of a classmate who has the same password', async ({
    app,
    otherApp,
  }) => {
    await applyAsPupil(otherApp, 'bold');
    await otherApp.isAt('/child/qr');
    await applyAsPupil(app, 'bold');
    await app.sees(NAME_TAKEN);
    expect(await signedIn(app)).toBe(false);
  });

  test('no account that was there before is signed in without its code', async ({
    app,
    backend,
  }) => {
    const email = 'saraa@example.mn';
    await applyAsHousehold(app, email, NEW_PASSWORD);
    const code = await backend.codeSentTo(email);
    changeEmail(ACCOUNTS.household.uid, email);
    changePassword(ACCOUNTS.household.uid, NEW_PASSWORD);
    await confirmCode(app, code);
    await app.sees('Энэ и-мэйл хаягаар бүртгэл аль хэдийн үүссэн байна.');
    expect(await signedIn(app)).toBe(false);
  });

  test('an organisation reaches its address step, and its e-mail is then taken', async ({
    app,
    otherApp,
    backend,
  }) => {
    const email = 'office@example.mn';
    const apply = async (phone: App) => {
      await phone.open('/signup/org');
      await phone.fill({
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
    expect(backend.list('users', { email })).toMatchObject([
      { type: 'org', status: 'pending', profile: { orgName: 'Од ХХК', orgType: 'aan' } },
    ]);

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
      if (kind === 'child') await app.press(/^И-мэйл — /);
      await app.fill({
        ...fields,
        'И-мэйл': ' Od@Example.mn',
        'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
      });
      await app.press('Бүртгүүлэх');
      const code = await backend.codeSentTo(email);
      await confirmCode(app, otherThan(code));
      await app.sees('Код буруу байна.');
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
    await app.fill({
      'Таны нэр': 'Болд',
      Нас: '1a23',
      'Нэвтрэх нэр': 'Anujin',
      'Дор хаяж 8 тэмдэгт': NEW_PASSWORD,
    });
    await app.press('Бүртгүүлэх');
    await app.sees(NAME_TAKEN);

    await app.fill({ 'Нэвтрэх нэр': 'Bat Bold' });
    await app.press('Бүртгүүлэх');
    await app.isAt('/child/qr');
    expect(await backend.received('signupAsChild', 2)).toEqual({
      loginKind: 'username',
      username: 'batbold',
      password: NEW_PASSWORD,
      displayName: 'Болд',
      age: 12,
    });

    await otherApp.open('/login');
    await logIn(otherApp, 'BatBold', NEW_PASSWORD);
    await otherApp.isAt('/child');
    expect(backend.callsTo('requestEmailOtp')).toEqual([]);
  });
});
