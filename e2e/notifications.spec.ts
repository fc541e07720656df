import { notify } from '../dev-backend/engine/users';
import { subscriptionFunctions } from '../dev-backend/functions/subscriptions';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import { expect, test } from './support/test';

const FEED = '/profile/notifications';

test('a row opens its order and is read; the rest are marked at once', async ({ app, backend }) => {
  const orderId = seededOrderId('orgOpen');
  backend.clear('users/org/notifications');
  notify('org', 'order_claimed', { orderId, centerName: 'Эко дахивар' });
  notify('org', 'dispute_opened');
  notify('org', 'order_expired');
  await app.signIn('org', '/org/profile');
  await app.press(/^Мэдэгдэл.*3 шинэ/);
  await app.sees('3 шинэ мэдэгдэл');

  await app.press(/Эко дахивар таны захиалгыг авлаа/);
  await app.isAt(`/org/orders/${orderId}`);
  const unread = () => backend.list('users/org/notifications').filter(({ readAt }) => !readAt);
  await expect.poll(unread).toHaveLength(2);

  await app.restart(FEED);
  await app.sees('2 шинэ мэдэгдэл');
  await app.press('Бүгдийг уншсан');
  await app.sees('Бүх мэдэгдэл уншсан');
  await app.doesNotSee('Бүгдийг уншсан');
  await expect.poll(unread).toEqual([]);
});

test('a mark waits for the server, and a later failure keeps the rows', async ({
  app,
  backend,
}) => {
  backend.clear('users/org/notifications');
  backend.put('users/org/notifications/old', { type: 'dispute_opened', createdAt: new Date(0) });
  await app.signIn('org', FEED, { language: 'en' });
  await app.sees('1 new notification', 'Past');

  const arrive = backend.holdRequest('/Write/');
  await Promise.all([app.page.waitForRequest(/\/Write\//), app.press(/^Dispute opened/)]);
  await app.sees('1 new notification');
  arrive();
  await app.sees('All notifications read');

  backend.failRead('users/org/notifications');
  await expect.poll(() => backend.openListens('users/org/notifications')).toBe(0);
  await app.sees('Dispute opened');
});

test('a renewal invoice is paid from its row', async ({ app, backend }) => {
  const { subId, checkoutUrl } = backend.call(
    'household',
    subscriptionFunctions.initiateSubscriptionPayment,
    { plan: '12m', returnTo: '/profile/subscription', returnUrl: '' },
  );
  notify('household', 'subscription_renewal_invoice', { subId, checkoutUrl });
  await app.signIn('household', FEED);

  await app.checkout(app.button(/Дарж төлнө үү/));

  await app.isAt('/profile/subscription');
  expect(backend.callsTo('getCheckoutStatus')).toEqual([{ subId }]);
});

test('a feed that could not be read is not shown as empty', async ({ app, backend }) => {
  backend.clear('users/org/notifications');
  const mend = backend.failRead('users/org/notifications');
  await app.signIn('org', FEED);
  await app.sees('Алдаа гарлаа. Дахин оролдоно уу.');
  await app.doesNotSee('Бүх мэдэгдэл уншсан', 'Мэдэгдэл алга байна');

  mend();
  await app.restart();
  await app.sees('Бүх мэдэгдэл уншсан', 'Мэдэгдэл алга байна');
});
