import { disputeFunctions } from '../../dev-backend/functions/staff/disputes';
import { control } from '../../dev-backend/control';
import { unbalancedWallets, walletOf } from '../../dev-backend/ledger';
import { seededOrderId, seededSettlementId } from '../../dev-backend/seed/orders/ids';
import { OFFLINE, openConsole } from '../support/console';
import { pickupQrPath } from '../support/settlements';
import { expect, test } from '../support/test';

const NOTE = 'Resolution note (required)…';
const SEARCH = 'Search by ID, name, reason, amount…';
const PAPER = 'Цаас';

const DISPUTED = seededSettlementId('org2Disputed');

const disputeAbout = (relatedId: string) => control.list('disputes', { relatedId })[0]?.id ?? '';
const reviewPath = (relatedId: string) => `/admin/disputes/${disputeAbout(relatedId)}`;

test('a disputed weight is split, and the seller gets that sum less the commission', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const verifId = seededSettlementId('org2InReview');
  const before = walletOf('org2').balanceMnt;
  await openConsole(app, '/admin/disputes');
  await member.signIn('org2', `/org/orders/verify?verifId=${verifId}`);
  await member.press('Маргалдах');
  await member.role('radio', 'Хэмжээ зөрсөн').click();
  await member.press('Гомдол илгээх');

  await app.press(/0 h$/);
  await app.sees('“Quantity mismatch”', 'Original amount: ₮ 75,600', 'None attached');
  await app.press('Split');
  await app.sees('Please add a resolution note.');

  await app.field('Зэс').fill('');
  await app.field('Зэс').pressSequentially('5,5');
  await expect(app.field('Зэс')).toHaveValue('5,5');
  await app.field(NOTE).fill(' Weighed again ');
  await app.press('Approve this turn-in');
  await app.sees(/^"Rule for the center" option will invoice the center ₮ 75,600 via /);
  await app.answer('Cancel');
  await app.press('Split');
  await app.sees(/^"Split" option will invoice the center ₮ 99,000 via /);
  await app.button('Confirm').dblclick();

  await app.sees('Dispute resolved');
  await app.isAt('/admin/disputes');
  await app.press('Back');
  await app.isAt('/admin');
  const copper = { materialId: 'copper', materialName: 'Зэс', unit: 'kg', rateSnapshotMnt: 18_000 };
  expect(backend.callsTo('adminResolveDispute')).toEqual([
    {
      disputeId: disputeAbout(verifId),
      outcome: 'split',
      adjustedItems: [{ ...copper, quantity: 5.5 }],
      resolutionNote: 'Weighed again',
    },
  ]);
  await member.sees('Цэг төлбөрөө хийж байна');
  expect(walletOf('org2').balanceMnt).toBe(before);

  await app.signIn('center', pickupQrPath('org2InReview'), { language: 'en' });
  await app.checkout(app.button('Pay'));
  await member.sees('₮ 94,050 таны дансанд орлоо.');
  expect(walletOf('org2').balanceMnt).toBe(before + 94_050);
  expect(unbalancedWallets()).toEqual([]);
});

test('a dispute is voided with a strike, after a refusal that keeps the choices', async ({
  app,
  otherApp: member,
  backend,
}) => {
  await member.signIn('org2', `/org/orders/${seededOrderId('org2Disputed')}`);
  await openConsole(app, reviewPath(DISPUTED));
  await app.field(NOTE).fill('No such load');
  await app.press('Cancel');
  await app.role('radio', 'Citizen').click();
  await app.answer('No');
  await app.press('Cancel');
  await expect(app.role('radio', 'No one')).toBeChecked();
  await app.role('radio', 'Recyclables buying point').click();

  const relent = backend.failCall('adminResolveDispute', 'Try later.');
  await app.answer('Confirm');
  await expect(app.role('dialog').getByRole('alert').first()).toHaveText('Try later.');
  relent();
  await app.answer('Confirm');

  await member.sees('Маргаанаар цуцлагдсан');
  expect(await backend.received('adminResolveDispute', 2)).toEqual({
    disputeId: disputeAbout(DISPUTED),
    outcome: 'void',
    resolutionNote: 'No such load',
    strikeUid: 'center',
  });
  expect(backend.get('users/center')?.disputeStrikeCount).toBe(1);
  expect(unbalancedWallets()).toEqual([]);

  await app.press('Resolved');
  await app.role('listitem').first().getByRole('button').click();
  await app.sees('Resolved: Cancel.', '“No such load”', '180 кг');
});

test('a stored photo opens, and a web address that a party sent in its place does not', async ({
  app,
  backend,
}) => {
  const address = String(backend.list('news').find(({ coverUrl }) => coverUrl)?.coverUrl);
  backend.patch(`verifications/${DISPUTED}`, { evidencePhotos: [address] });
  await openConsole(app, reviewPath(DISPUTED));

  await expect(app.button('Evidence')).toBeEnabled();
  await expect(app.button('Weighing').locator('img')).toHaveAttribute('src', address);
  await expect(app.button('Weighing')).toBeDisabled();
});

test('a decision made elsewhere closes the dialog, and unsent edits do not pass for it', async ({
  app,
  backend,
}) => {
  await openConsole(app, reviewPath(DISPUTED));
  await app.fill({ [PAPER]: '999', [NOTE]: 'Mine' });
  backend.patch(`verifications/${DISPUTED}`, { totalMnt: 4321 });
  await app.sees('Original amount: ₮ 4,321');
  await expect(app.field(PAPER)).toHaveValue('999');
  await app.press('Rule for the citizen');
  await app.sees('Resolve this dispute?');

  backend.call('admin', disputeFunctions.adminResolveDispute, {
    disputeId: disputeAbout(DISPUTED),
    outcome: 'uphold_center',
    resolutionNote: 'Theirs',
  });
  await app.sees('Resolved: Rule for the center.', '180 кг');
  await app.doesNotSee('Resolve this dispute?', '999 кг');
});

test('nothing is decided while the settlement is loading, unreadable or missing', async ({
  app,
  backend,
}) => {
  const settlement = `verifications/${DISPUTED}`;
  const release = backend.holdRead(settlement);
  await openConsole(app, reviewPath(DISPUTED));
  await expect(app.button('Split')).toBeDisabled();
  await app.doesNotSee('None');
  release();
  await expect(app.button('Split')).toBeEnabled();
  const reconnect = await app.loseConnection();
  await app.sees('Original amount: …', OFFLINE);
  await expect(app.button('Split')).toBeDisabled();
  reconnect();
  await expect(app.button('Split')).toBeEnabled();

  const restore = backend.failRead(settlement);
  await app.sees(/^Failed to load: /);
  await expect(app.button('Split')).toBeDisabled();

  restore();
  backend.remove(settlement);
  await app.restart();
  await app.sees('Not found');
  await expect(app.button('Split')).toBeDisabled();

  await app.restart('/admin/disputes/a%2Fb%2Fc');
  await app.sees('Dispute not found.');
});

test('the queue puts the oldest first, and its warning follows the search', async ({
  app,
  backend,
}) => {
  const overdue = '1 disputes past 48 hours — nearing SLA.';
  await openConsole(app, '/admin/disputes');
  await expect(app.role('listitem')).toHaveText([
    /Pickup.*Нацагийн Золбоо.*3 days 5h$/,
    /Turn-in.*Ногоон эргэлт · Quantity mismatch.*1 day 23h$/,
  ]);
  await app.sees(overdue);

  await app.field(SEARCH).fill('тушаалт');
  await expect(app.role('listitem')).toHaveCount(1);
  await app.doesNotSee(overdue);
  await app.field(SEARCH).fill('шийдсэн');
  await app.sees('No disputes match your search.');

  await app.press('Resolved');
  await expect(app.field(SEARCH)).toHaveValue('');
  await expect(app.role('listitem')).toHaveText([/Resolved$/]);
  backend.failRead('disputes');
  await app.sees(/^Failed to load: /);
});
