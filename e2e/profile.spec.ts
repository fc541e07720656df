import { config } from '../dev-backend/engine/config';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { logIn } from './support/credentials';
import { expect, test } from './support/test';

const { household } = ACCOUNTS;

test('a household changes its name and phone with a code, and its QR finds it', async ({
  app,
  otherApp,
  backend,
  camera,
}) => {
  await app.signIn('household', '/user/profile');
  await app.press('Засах');
  await expect(app.button('Хадгалах')).toBeDisabled();
  await app.doesNotSee('Гарах');
  await app.field('Нэр').fill('Батын Сараа');
  await app.field('Утасны дугаар').fill('8055 4433');
  await app.press('Хадгалах');

  await app.press('Код авах');
  expect(await backend.received('requestEmailOtp')).toEqual({ purpose: 'change-phone' });
  const code = await backend.codeSentTo(household.email);
  await app.field('Баталгаажуулах код').fill(code === '000000' ? '111111' : '000000');
  await app.press('Баталгаажуулж хадгалах');
  await app.sees('Код буруу байна.');
  expect(backend.get('users/household')).toMatchObject({ displayName: household.displayName });

  await app.press('Код дахин илгээх');
  await backend.received('requestEmailOtp', 2);
  await app.doesNotSee('Код буруу байна.');
  await app.field('Баталгаажуулах код').fill(await backend.codeSentTo(household.email));
  const mend = backend.answerCall('updateUserProfile', null);
  await app.press('Баталгаажуулж хадгалах');
  await app.sees('Хадгалахад алдаа гарлаа.');
  mend();
  await app.press('Баталгаажуулж хадгалах');
  await app.sees('Хадгалагдлаа', 'Батын Сараа', '+976 80554433');

  await app.restart('/profile/qr');
  await app.sees('8055 4433');
  await camera.show(app.role('img', 'Миний QR'));
  await otherApp.signIn('center', '/ctr/walkin/scan');
  await otherApp.sees('Батын Сараа');

  backend.patch('users/household', { phone: '8055443' });
  await app.sees('Утасны дугаар бүртгэгдээгүй');
  await app.press('Буцах');
  await app.isAt('/user');
});

test('a pupil saves a phone without a code, and an e-mail with one, which then signs in', async ({
  app,
  backend,
}) => {
  await app.signIn('pupil', '/profile');
  await app.sees('anujin', 'Түүх');
  await app.doesNotSee(ACCOUNTS.pupil.email, 'Банкны данс', 'Багц');

  await app.press('Засах');
  await app.field('Утасны дугаар').fill('80554433');
  const mend = backend.failCall('updateUserProfile', 'Засвартай байна.');
  await app.press('Хадгалах');
  await app.sees('Хадгалахад алдаа гарлаа. Дахин оролдоно уу.');
  mend();
  await app.press('Хадгалах');
  await app.sees('+976 80554433');

  await app.press('Засах');
  await app.field('И-мэйл').fill('Anujin@Example.mn');
  await app.press('Хадгалах');
  await app.press('Код авах');
  await app.field('Баталгаажуулах код').fill(await backend.codeSentTo('anujin@example.mn'));
  await app.press('Баталгаажуулж хадгалах');

  await app.sees('И-мэйл солигдлоо. Шинэ хаягаараа дахин нэвтэрнэ үү.');
  await app.isAt('/login');
  await expect(app.field('И-мэйл эсвэл нэвтрэх нэр')).toHaveValue('anujin@example.mn');
  await app.fill({ 'Нууц үг': config.password });
  await app.press('Нэвтрэх');
  await app.isAt('/child');
});

test('a buying point completes its profile and passes the gate', async ({ app, backend }) => {
  const { uid } = ACCOUNTS.centerIncomplete;
  await app.signIn('centerIncomplete', '/ctr/walkin/lookup');
  await app.press('Профайл засах');

  await app.press('Машинууд');
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await app.field('Улсын дугаар (1234)').fill('1234');
  await app.field('Улсын дугаар (УБА)').fill('УБА');
  await app.press('Нэмэх');
  await app.sees(/^1234 УБА/);
  await app.press('Буцах');

  const walkIns = app.role('switch', 'Хүн өөрөө авч ирэх боломжтой');
  await expect(walkIns).toBeDisabled();
  await app.press('Засах');
  await app.press(/^Хүлээн авдаг материал/);
  await app.text('Шил').click();
  await app.press('Болсон');
  await walkIns.click();
  await app.press('Хадгалах');

  const profile = { acceptedMaterials: ['glass'], acceptsWalkIns: true };
  expect(await backend.received('updateUserProfile')).toEqual({ updates: { profile } });
  await app.sees('Профайл бүрэн боллоо');
  expect(backend.get(`centers/${uid}`)).toMatchObject(profile);
  await app.press('Үргэлжлүүлэх');
  await app.isAt('/ctr/walkin/lookup');
  await app.doesNotSee('Профайлаа гүйцээнэ үү');
});

test('a refused Save brings its first error into view, each time', async ({ app }) => {
  await app.signIn('center', '/ctr/profile');
  await app.press('Засах');
  await app.fill({ 'Утасны дугаар': '99', 'Цэгийн нэр': '' });

  for (let press = 0; press < 2; press += 1) {
    await app.press('Хадгалах');
    await expect(app.text('Утасны дугаар буруу байна.')).toBeInViewport({ ratio: 1 });
  }
});

test('a buying point opens on Sundays, and loses the documents row when staff ask for none', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr/profile');
  await app.press('Засах');
  await app.role('switch', /^Ням/).click();
  await app.field(/^Нэмэлт тайлбар/).fill(' Баяраар амарна ');
  await app.press('Хадгалах');

  await app.sees('Баяраар амарна', 'Бичиг баримт');
  await app.doesNotSee('Амарна');
  expect(await backend.received('updateUserProfile')).toMatchObject({
    updates: { profile: { weekHours: { sun: { from: expect.any(String) } } } },
  });

  backend.publish({ kycDocsEnabled: false });
  await app.doesNotSee('Бичиг баримт');
});

test('the second of two taps reaches nothing that the first one has uncovered', async ({ app }) => {
  await app.signIn('household', '/profile');
  await app.press('Засах');
  await app.button('Цуцлах').dblclick();

  await app.press(/^Бүртгэл устгах/);
  await app.button('Болих').dblclick();
  await app.press('Засах');
  await app.sees('Цуцлах');
});

test('the materials of a buying point are not told as none before they are known', async ({
  app,
  backend,
}) => {
  const letGo = backend.holdRead('materials');
  await app.signIn('center', '/ctr/profile');
  await app.sees('Хүлээн авдаг материал', '…');
  letGo();
  await app.sees(/, Аккумулятор, /);
});

test('a new photo shows in the header and starts the wait', async ({ app, backend }) => {
  const avatar = app.button('Профайл зураг солих');
  await app.signIn('household', '/user/profile');

  await app.pickPhoto(avatar, { bytes: 8 * 1024 * 1024 + 1 });
  await app.sees('Зургийн хэмжээ хэт том байна (дээд тал нь 8MB).');
  expect(backend.callsTo('getAvatarUploadSignature')).toEqual([]);

  await app.pickPhoto(avatar);
  await app.sees('Зураг шинэчлэгдлээ', 'Зургаа 7 хоногийн дараа солих боломжтой');
  await expect(avatar).toBeDisabled();
  await app.restart('/user');
  await expect(app.button('Профайл').locator('img[src*="/avatars/household/"]')).toBeVisible();
});

test('a slow photo keeps nobody on the page, and no other can be chosen meanwhile', async ({
  app,
  backend,
}) => {
  const avatar = app.button('Профайл зураг солих');
  await app.signIn('center', '/ctr/profile');
  const letGo = backend.holdRequest('/upload');
  await app.pickPhoto(avatar);
  await expect(avatar).toBeDisabled();
  await app.press('Буцах');
  await app.isAt('/ctr');

  await app.press('Профайл');
  await expect(avatar).toBeDisabled();
  letGo();
  await app.sees('Зураг шинэчлэгдлээ');
  expect(backend.callsTo('updateAvatar')).toHaveLength(1);
});

test('a changed password is the one that signs in after signing out', async ({ app }) => {
  await app.signIn('org', '/org/profile');
  await app.press(/^Нууц үг солих/);
  await app.field('Одоогийн нууц үг').fill('mistyped');
  await app.field('Шинэ нууц үг').fill('renewed34');
  await app.press('Шинэчлэх');
  await app.sees('Шинэ нууц үг таарахгүй байна.');
  await app.field('Шинэ нууц үг давтах').fill('renewed34');
  await app.press('Шинэчлэх');
  await app.sees('Одоогийн нууц үг буруу байна.');
  await app.field('Одоогийн нууц үг').fill(config.password);
  await app.press('Шинэчлэх');
  await app.sees('Нууц үг шинэчлэгдлээ');

  await app.press('Гарах');
  await app.answer('Гарах', 'Гарах уу?');
  await app.isAt(/^\/(intro|signup)/);
  await app.restart('/login');
  await logIn(app, ACCOUNTS.org.email, 'renewed34');
  await app.sees('Баталгаажуулах код илгээлээ');
});

test('the language picked last is the one that the account keeps', async ({ app, backend }) => {
  backend.patch('users/household', { profile: {} });
  backend.failRead('users/household/bankAccounts');
  await app.signIn('household', '/user/profile');

  const answer = backend.holdCall('updateUserProfile');
  await app.press('EN');
  await expect(app.button('МН')).toBeDisabled();
  // Only the language waits for that.
  await app.press(/^Bank account/);
  await app.press('Back');
  answer();
  await app.press('МН');
  await backend.received('updateUserProfile', 2);

  await expect.poll(() => backend.get('users/household')?.profile).toEqual({ language: 'mn' });
  await expect(app.button('Банкны данс')).toBeVisible();
});

test('an account deleted in English cannot sign in', async ({ app, backend }) => {
  await app.signIn('household', '/user/profile');
  await app.press('EN');
  expect(await backend.received('updateUserProfile')).toEqual({
    updates: { profile: { language: 'en' } },
  });
  await app.sees('2 accounts');

  await app.press(/^Delete account/);
  await app.field('DELETE').fill('УСТГАХ');
  await expect(app.button('Delete')).toBeDisabled();
  await app.field('DELETE').fill(' delete ');
  await app.press('Delete');
  await app.isAt(/^\/(intro|signup)/);
  expect(backend.list('users/household/bankAccounts')).toEqual([]);

  await app.open();
  await app.restart('/login');
  await logIn(app, household.email);
  await expect(app.role('alert')).toBeVisible();
  await app.isAt('/login');
  expect(backend.callsTo('requestEmailOtp')).toEqual([]);
});

test('a retry of the profile covers no more than its page', async ({ app, backend, page }) => {
  await app.signIn('household', '/profile');
  const mend = backend.failRead('users/household');
  await app.sees('Дахин оролдох');
  mend();
  const release = backend.holdRead('users/household');
  await app.press('Дахин оролдох');
  await app.doesNotSee('Дахин оролдох');
  expect(await page.getByTestId('splash').count()).toBe(0);

  release();
  await app.sees(household.displayName);
});
