import { kycReviewFunctions } from '../../dev-backend/functions/staff/kyc';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import { OFFLINE, openConsole, rowButton, rowWith } from '../support/console';
import { expect, test } from '../support/test';

const { uid: userUid, email, displayName } = ACCOUNTS.kycSubmitted;
const CENTER = 'kyc-resubmitted';
const REASON = 'Reason (required)…';
const CERTIFICATE = 'Open: State registration certificate';

test('an applicant is rejected, applies again, is approved and passes the gate', async ({
  app,
  otherApp: applicant,
  backend,
}) => {
  await applicant.signIn('kycSubmitted');
  await openConsole(app, '/admin/kyc');
  await app.field('Search by name, email, type, ID…').fill('байгууллага');
  await expect(app.role('listitem')).toHaveCount(1);
  await app.sees('2 applications pending');

  await app.press('Reject');
  await app.sees(
    `${displayName}'s application will be rejected. They will be notified of the reason.`,
  );
  await app.answer('Reject');
  await expect(app.role('dialog')).toContainText('Please enter a reason for rejection.');
  await app.field(REASON).fill(' Тамга бүдэг байна. ');
  await app.answer('Reject');
  expect(await backend.received('adminRejectKyc')).toEqual({
    userUid,
    reason: 'Тамга бүдэг байна.',
  });
  await app.sees('1 application pending', 'No applications match your search.');

  await applicant.sees('Тамга бүдэг байна.');
  await applicant.press('Баримт дахин ачаалах');
  const upload = applicant.button(/^Улсын бүртгэлийн гэрчилгээ/);
  await applicant.pickPhoto(upload);
  await expect(upload).toContainText('ачаалсан');
  await applicant.press('Илгээх');

  await app.sees('Previously 1 times rejected');
  await app.press('View');
  await app.sees('Organization · Pending', 'HOA', '1 time', 'Uploaded documents (2)', 'Rejected');
  const [viewer] = await Promise.all([
    app.page.context().waitForEvent('page'),
    app.button(CERTIFICATE).first().click(),
  ]);
  await expect(viewer).toHaveURL(new RegExp(`/kyc/${userUid}/`));
  await viewer.close();

  const accept = backend.failCall('adminApproveKyc', 'Түр боломжгүй.');
  await app.press('Approve');
  await expect(app.text(/: Түр боломжгүй\.$/)).toHaveCount(1);
  accept();
  await app.press('Approve');
  await app.isAt('/admin/kyc');
  await app.sees('Registration approved');
  await applicant.isAt('/org');
  await app.press('Back');
  await app.isAt('/admin');
});

test('one decision runs at a time, and one made elsewhere closes the dialog', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/kyc');
  const answer = backend.holdCall('adminApproveKyc');
  await rowButton(app, CENTER, 'Approve').dblclick();
  await expect(rowButton(app, email, 'Approve')).toBeDisabled();
  answer();
  await expect(rowWith(app, CENTER)).toHaveCount(0);
  expect(backend.callsTo('adminApproveKyc')).toEqual([{ userUid: CENTER }]);

  await app.press('Reject');
  await app.field(REASON).fill('Бүдэг');
  backend.call('admin', kycReviewFunctions.adminApproveKyc, { userUid });
  await app.sees('No pending applications.');
  await expect(app.role('dialog')).toHaveCount(0);
});

test('a review waits for its documents, and follows no address that an applicant wrote', async ({
  app,
  backend,
}) => {
  backend.patch(`kycDocs/${CENTER}-pending`, {
    docType: 'other',
    fileUrl: 'HTTPS://evil.example/x',
  });
  const answer = backend.holdRead('kycDocs');
  await openConsole(app, `/admin/kyc/${CENTER}`);
  await app.sees('Uploaded documents (…)', 'Налайх', '2648 УБЕ', '· 2000 кг');
  await app.doesNotSee('No documents uploaded.');
  await expect(app.button('Approve')).toBeDisabled();

  answer();
  await expect(app.button(CERTIFICATE)).toBeEnabled();
  await expect(app.button('Open: Other document')).toBeDisabled();
  await expect(app.button('Approve')).toBeEnabled();
  const reconnect = await app.loseConnection();
  await app.sees(OFFLINE);
  await expect(app.button('Approve')).toBeDisabled();
  reconnect();
  await expect(app.button('Approve')).toBeEnabled();

  backend.failRead('kycDocs');
  backend.failRead(`users/${CENTER}/vehicles`);
  await expect(app.text(/^Failed to load: /)).toHaveCount(2);
  await app.doesNotSee('No documents uploaded.', 'None registered');
  await expect(app.button('Reject')).toBeDisabled();

  backend.failRead(`users/${CENTER}`);
  await app.sees('Review registration', /^Failed to load: /);
  await app.restart('/admin/kyc/org%2Fvehicles%2Fx');
  await app.sees('User not found.');
});
