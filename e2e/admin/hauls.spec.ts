import { haulFunctions } from '../../dev-backend/functions/orders/hauls';
import { haulRefundFunctions } from '../../dev-backend/functions/staff/hauls';
import { unbalancedWallets } from '../../dev-backend/ledger';
import { seededOrderId } from '../../dev-backend/seed/orders/ids';
import { OFFLINE, openConsole, rowButton, rowWith } from '../support/console';
import { requestCard } from '../support/requests';
import { expect, test } from '../support/test';

const HAULS = '/admin/haul';
const SEARCH = 'Search by name, type, center, or number…';
const REASON = 'Татгалзсан шалтгаан (заавал)…';

const orderId = seededOrderId('haulOpen');
const numberOf = (id: string) => `#${id.slice(0, 6)}`;

test('a refund request is declined, made again, and granted', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const askBack = () => backend.call('household', haulFunctions.requestHaulRefund, { orderId });
  const dialogError = app.role('dialog').getByRole('alert').first();
  const { card } = requestCard(member, 'Том хэмжээтэй хог · 2 ширхэг');
  await member.signIn('household', '/user/haul-requests');
  await openConsole(app, HAULS);
  askBack();

  await rowButton(app, numberOf(orderId), 'Reject').click();
  await app.field(REASON).fill('  ');
  await app.answer('Reject');
  await expect(dialogError).toHaveText('Татгалзсан шалтгаанаа бичнэ үү.');
  await app.field(REASON).fill(' Маргааш ачна ');
  await app.answer('Reject');
  await app.sees('Буцаалтаас татгалзлаа');
  expect(backend.callsTo('adminDeclineHaulRefund')).toEqual([{ orderId, reason: 'Маргааш ачна' }]);
  await expect(rowWith(app, numberOf(orderId))).toHaveCount(0);
  await expect(card).toContainText(/Нээлттэй.*хүлээж аваагүй: Маргааш ачна/);

  askBack();
  await rowButton(app, numberOf(orderId), 'Refund').click();
  await app.sees(/^Батын Сарнай · ₮ [\d,]+\. The order will be marked refunded/);
  await expect(app.field('Note (optional)…')).toHaveValue('');
  await app.field('Note (optional)…').fill('  ');
  const relent = backend.failCall('adminRefundHaulOrder', 'Try later.');
  await app.answer('Refund');
  await expect(dialogError).toHaveText('Try later.');
  relent();

  const answer = backend.holdCall('adminRefundHaulOrder');
  await app.role('dialog').getByRole('button', { name: 'Refund' }).dblclick();
  await expect(app.button('Refunding…')).toBeDisabled();
  answer();
  await app.sees('Payment refunded');
  expect(backend.callsTo('adminRefundHaulOrder')).toEqual([{ orderId }, { orderId }]);
  await expect(card).toContainText('Үйлчилгээний төлбөрийг буцаан олгосон.');
  await expect(app.role('group', 'Refunded')).toHaveText('Refunded2Manually refunded');
  expect(unbalancedWallets()).toEqual([]);
});

test('a refund dialog closes with its request, which a colleague has declined', async ({
  app,
  backend,
}) => {
  backend.call('household', haulFunctions.requestHaulRefund, { orderId });
  await openConsole(app, HAULS);
  await rowButton(app, numberOf(orderId), 'Refund').click();
  await app.sees('Refund waste-pickup payment');
  backend.call('admin', haulRefundFunctions.adminDeclineHaulRefund, { orderId, reason: 'Ачна' });
  await expect(app.role('dialog')).toHaveCount(0);
});

test('a haul cancelled unpaid offers a refund only once its fee arrives', async ({
  app,
  backend,
}) => {
  const unpaid = seededOrderId('haulUnpaid');
  const row = rowWith(app, numberOf(unpaid));
  backend.call('household', haulFunctions.cancelHaulOrder, { orderId: unpaid });
  await openConsole(app, HAULS);

  await app.press('Closed');
  await app.field(SEARCH).fill('цуцлагдсан');
  await expect(app.role('listitem')).toHaveCount(1);
  await expect(row).toContainText('Cancelled');
  await expect(row.getByRole('button')).toHaveCount(0);

  backend.setTestMode(true);
  backend.call('household', haulFunctions.devSimulateBylHaul, { orderId: unpaid });
  await app.sees('No orders match your search.');
  await app.press('Буцаалт хүссэн');
  await expect(app.field(SEARCH)).toHaveValue('');
  await expect(row).toContainText('Цуцлагдсаны дараа төлбөр ирсэн');
  await expect(row.getByRole('button')).toHaveText(['Refund']);

  // A colleague is quicker.
  await row.getByRole('button').click();
  await app.sees('Refund waste-pickup payment');
  backend.call('admin', haulRefundFunctions.adminRefundHaulOrder, { orderId: unpaid });
  await expect(app.role('dialog')).toHaveCount(0);
});

test('no figure is shown and no refund made without the server', async ({ app, backend }) => {
  const release = backend.holdRead('pickupOrders');
  await openConsole(app, HAULS);
  await expect(app.role('group', 'Total orders')).toHaveText('Total orders…All waste pickups');

  release();
  await expect(app.button('Refund')).toBeEnabled();
  const reconnect = await app.loseConnection();
  await expect(app.button('Refund')).toBeDisabled();
  await app.sees(OFFLINE);

  reconnect();
  await expect(app.button('Refund')).toBeEnabled();
  backend.failRead('pickupOrders');
  await app.sees(/^Failed to load: /);
  await expect(app.role('group', 'Pending payouts')).toContainText('…');
});
