import { kycReviewFunctions } from '../dev-backend/functions/staff/kyc';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { confirmCode, logIn, signedIn } from './support/credentials';
import { expect, test } from './support/test';

const { adminApproveKyc, adminRejectKyc } = kycReviewFunctions;

const PHONE = 'Утасны дугаар';
const CERTIFICATE = /^Улсын бүртгэлийн гэрчилгээ/;
const PERMIT = /^Байгаль орчны зөвшөөрөл/;
const WAITING = 'Бүртгэлийг шалгаж байна';

test('a new organisation gives its address and documents, waits, and is let in', async ({
  app,
  backend,
}) => {
  const { uid } = ACCOUNTS.pendingNoAddress;
  await app.signIn('pendingNoAddress');
  await app.press('Одоогийн байршлыг ашиглах');
  await app.sees(/^Сонгосон хаяг: Сүхбаатарын талбай/);
  await app.press(/^Хороо сонгох/);
  await app.press('6-р хороо');
  await app.press('Үргэлжлүүлэх');

  await app.pickPhoto(app.button(CERTIFICATE));
  await expect(app.button(CERTIFICATE)).toContainText('ачаалсан');
  await app.field(PHONE).fill('9911');
  await app.press('Илгээх');
  await app.sees('Утасны дугаар яг 8 оронтой байх ёстой.');

  await app.field(PHONE).fill('9911-2233 4');
  await app.field(/регистрийн дугаар/).fill(' 9011223 ');
  await app.press(/^Мэргэжил \/ албан тушаал/);
  await app.role('radio', 'Бусад').click();
  await app.field('Мэргэжлээ бичнэ үү').fill(' Жолооч ');
  await app.press('Илгээх');
  expect(await backend.received('submitKyc')).toEqual({
    phone: '99112233',
    registrationNumber: '9011223',
    profession: 'Жолооч',
    professionOther: 'Жолооч',
  });
  await app.sees(WAITING);

  // Going back leads through the address, but not out of the account.
  await app.press('Буцах');
  await app.isAt('/address');
  await app.press('Буцах');
  await app.sees(WAITING);

  backend.call('admin', adminApproveKyc, { userUid: uid });
  await app.isAt('/org');

  await app.restart('/profile/kyc');
  await app.sees('Зөвшөөрсөн', 'Батлагдсан');
  const [viewer] = await Promise.all([
    app.page.context().waitForEvent('page'),
    app.press(CERTIFICATE),
  ]);
  await expect(viewer).toHaveURL(new RegExp(`/kyc/${uid}/`));
});

for (const [who, step] of [
  ['pendingNoAddress', '/address'],
  ['pendingWithAddress', '/kyc'],
] as const) {
  test(`a sign-up that has come to ${step} can be left`, async ({ app }) => {
    await app.signIn(who);
    await app.isAt(step);
    await app.press('Буцах');
    await app.isAt('/signup');
  });
}

test('a sign-up that began on the help page is left at the first press', async ({
  app,
  backend,
}) => {
  const { email } = ACCOUNTS.pendingNoAddress;
  await app.open('/help');
  await app.button('Бүртгүүлэх').first().click();
  await app.press('Бүртгэлтэй юу? Нэвтрэх');
  await logIn(app, email);
  await confirmCode(app, await backend.codeSentTo(email));
  await app.isAt('/address');
  await app.press('Буцах');
  await expect.poll(() => signedIn(app)).toBe(false);
});

test('a document opens from a page that has stood for longer than a link lives', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await app.signIn('org', '/profile/kyc');
  const document = app.button(CERTIFICATE).first();
  await expect(document).toBeEnabled();
  backend.advanceClock({ minutes: 11 });
  await app.page.clock.fastForward('11:00');

  const letGo = backend.holdCall('getR2DownloadUrl');
  await document.click();
  await expect(document).toBeDisabled();
  const viewer = app.page.context().waitForEvent('page');
  letGo();
  await expect((await viewer).getByRole('img')).toBeVisible();
});

test('a rejection shows its reason and allows a new upload', async ({ app, backend }) => {
  const userUid = ACCOUNTS.kycSubmitted.uid;
  backend.patch(`users/${userUid}`, { phone: '97680010033' });
  await app.signIn('kycSubmitted');
  await app.sees(WAITING);

  backend.call('admin', adminRejectKyc, { userUid, reason: 'Тамга харагдахгүй байна.' });
  await app.sees('Бүртгэл татгалзсан', 'Тамга харагдахгүй байна.');
  await app.press('Баримт дахин ачаалах');
  await app.isAt('/kyc');
  await app.sees('Тамга харагдахгүй байна.');
  await expect(app.field(PHONE)).toHaveValue('80010033');
  await expect(app.button(CERTIFICATE)).toContainText('нэмэх');

  await app.pickPhoto(app.button(CERTIFICATE));
  await expect(app.button(CERTIFICATE)).toContainText('ачаалсан');
  await app.press('Илгээх');
  await app.sees(WAITING);
  const statuses = backend.list('kycDocs', { userUid }).map(({ status }) => status);
  expect(statuses.sort()).toEqual(['pending', 'rejected']);

  backend.call('admin', adminApproveKyc, { userUid });
  await app.isAt('/org');
});

test('a rejection without a reason is given the usual one', async ({ app, backend }) => {
  await app.signIn('kycSubmitted');
  await app.sees(WAITING);
  backend.patch(`users/${ACCOUNTS.kycSubmitted.uid}`, { kycStatus: 'rejected' });
  await app.sees('Баримт бичиг шаардлага хангаагүй.');
});

test('each upload has its own mark, holds the form back, and reports its failure', async ({
  app,
  backend,
}) => {
  app.expectError(/KYC upload failed/);
  await app.signIn('pendingWithAddress');
  await app.pickPhoto(app.button(PERMIT), { bytes: 10 * 1024 * 1024 + 1 });
  await expect(app.text('Файл 10MB-аас бага байх ёстой.')).toBeInViewport();

  const letGo = backend.holdRequest('/storage');
  await app.pickPhoto(app.button(CERTIFICATE));
  await expect.poll(() => backend.requestsTo('/storage').length).toBeGreaterThan(0);
  backend.failCall('getR2UploadUrl', 'Түр саатлаа.');
  await app.pickPhoto(app.button(PERMIT));
  const refusal = /^Ачаалахад алдаа гарлаа \(.+\): Түр саатлаа\.$/;
  await app.sees(refusal);
  expect(await app.text(refusal).count()).toBe(1);
  await expect(app.button(/ачаалж байна…/)).toHaveAccessibleName(CERTIFICATE);
  await expect(app.button('Илгээх')).toBeDisabled();

  backend.failWrite('kycDocs');
  letGo();
  await app.sees(/^Ачаалахад алдаа гарлаа \(permission-denied\): /);
  await expect(app.button('Илгээх')).toBeEnabled();
  await expect(app.button(/ачаалсан/)).toHaveCount(0);
});

test('a form that is left during an upload still waits for it when it is opened again', async ({
  app,
  backend,
}) => {
  const open = () => app.press('Баримт дахин ачаалах');
  await app.signIn('kycRejected', '/pending');
  await open();
  await app.fill({ [PHONE]: '99' });
  const letGo = backend.holdRequest('/storage');
  await app.pickPhoto(app.button(CERTIFICATE));
  await expect.poll(() => backend.requestsTo('/storage').length).toBeGreaterThan(0);
  await app.press('Буцах');
  await open();
  await expect(app.field(PHONE)).toHaveValue('80010044');
  await expect(app.button(CERTIFICATE)).toHaveAccessibleName(/ачаалж байна…/);
  await expect(app.button('Илгээх')).toBeDisabled();

  letGo();
  await expect(app.button(CERTIFICATE)).toContainText('ачаалсан');
  await expect(app.button('Илгээх')).toBeEnabled();

  // One that fails is told to whoever is on the next form by then.
  app.expectError(/KYC upload failed/);
  const letFail = backend.holdRequest('/storage');
  await app.pickPhoto(app.button(PERMIT));
  await expect.poll(() => backend.requestsTo('/storage').length).toBeGreaterThan(1);
  await app.press('Буцах');
  await open();
  await expect(app.button('Илгээх')).toBeDisabled();
  backend.failWrite('kycDocs');
  letFail();
  await app.sees(/^Ачаалахад алдаа гарлаа \(permission-denied\): /);
});

test('the form offers a retry when the profile cannot be read, and follows an approval', async ({
  app,
  backend,
}) => {
  const profile = `users/${ACCOUNTS.pendingWithAddress.uid}`;
  backend.publish({ kycDocsEnabled: false });
  const mend = backend.failRead(profile);
  await app.signIn('pendingWithAddress', '/kyc');
  await app.sees('Алдаа гарлаа');

  await app.retryAfter(mend);
  await expect(app.field(PHONE)).toHaveValue('80010022');
  await app.doesNotSee(CERTIFICATE);

  backend.patch(profile, { status: 'active' });
  await app.isAt('/ctr');
});
