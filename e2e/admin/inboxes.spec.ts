import { courses } from '../../dev-backend/functions/courses';
import { productOrders } from '../../dev-backend/functions/shop';
import { openConsole, rowButton, rowWith } from '../support/console';
import { expect, test } from '../support/test';

test('a booking is confirmed, cancelled and deleted, one action at a time', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const title = 'Шинэчилсэн зөвлөгөө';
  const bookingId = 'org-advice';
  courses.update('advice', { title });
  backend.patch('bookings/household-compost', { userUid: 'a-deleted-account' });
  await member.signIn('org', '/bookings');
  await member.sees('Төлбөр хүлээгдэж буй');
  await openConsole(app, '/admin/bookings');
  const card = rowWith(app, title);
  await app.sees('All 6', 'Confirmed 4', 'Pending 1', 'Cancelled 1');
  await expect(card).toContainText(`Нарлаг өргөө СӨХPending99081122${title}₮2,000`);
  await expect(app.role('listitem').last()).toContainText('—Cancelleda-deleted-');

  await app.field('Search by name, phone or course…').fill('9908');
  await expect(app.role('listitem')).toHaveCount(2);
  const relent = backend.failCall('adminSetBookingStatus', 'Try later.');
  await rowButton(app, title, 'Approve').click();
  await app.sees('Нарлаг өргөө СӨХ: Try later.');
  relent();

  const answer = backend.holdCall('adminSetBookingStatus');
  await rowButton(app, title, 'Approve').click();
  await expect(app.button('Delete').last()).toBeDisabled();
  answer();
  await expect(card.getByRole('button')).toHaveText(['Cancel', 'Delete']);
  await member.doesNotSee('Төлбөр хүлээгдэж буй');
  await app.sees('Нарлаг өргөө СӨХ: Try later.', 'Confirmed 5');
  expect(courses.require('advice').confirmedCount).toBe(1);

  await rowButton(app, title, 'Cancel').click();
  await member.sees('Цуцлагдсан');
  await rowButton(app, title, 'Delete').click();
  await app.sees('All 5');
  expect(backend.callsTo('adminSetBookingStatus')).toEqual(
    ['confirm', 'confirm', 'cancel', 'delete'].map((action) => ({ bookingId, action })),
  );
  await app.press('Pending 0');
  await app.sees('No registrations match this filter.');
});

test('a paid shop order is fulfilled', async ({ app, otherApp: member, backend }) => {
  const orderId = productOrders.find({ buyerUid: 'household', status: 'paid' })?.id ?? '';
  const other = productOrders.find({ buyerUid: 'center' })?.id ?? '';
  productOrders.update(other, { deliveryFeeMnt: 900, discountMnt: 1500 });
  await member.signIn('household', '/user/orders');
  await expect(member.text('Хүлээлгэн өгсөн')).toHaveCount(1);
  await openConsole(app, '/admin/product-orders');
  await app.sees('8 orders');

  await app.press('Paid · 2');
  await expect(rowWith(app, 'Даавуун тор')).toContainText(/× 2₮ 24,000Delivery.+Delivery \+₮/);
  await expect(rowWith(app, 'Ажлын бээлий')).toContainText('Pick upDiscount −₮ 1,500₮ 39,000');

  const answer = backend.holdCall('adminFulfillProductOrder');
  await rowButton(app, 'Даавуун тор', 'Mark fulfilled').click();
  await expect(app.button('Saving…')).toBeDisabled();
  await expect(app.button('Mark fulfilled')).toBeDisabled();
  answer();
  await app.sees('Order fulfilled', 'Paid · 1');
  await expect(member.text('Хүлээлгэн өгсөн')).toHaveCount(2);
  expect(backend.callsTo('adminFulfillProductOrder')).toEqual([{ orderId }]);

  backend.failCall('adminFulfillProductOrder', 'Try later.');
  await app.press('Mark fulfilled');
  await app.sees('Try later.');
  await app.field('Search by ID, buyer, or product…').fill('даавуун');
  await app.sees('No orders.');
  await app.press('Fulfilled · 5');
  await expect(app.role('listitem')).toHaveText([new RegExp(`^#${orderId.slice(0, 6)}Fulfilled`)]);

  const reconnect = await app.loseConnection();
  await app.sees('… orders', 'Paid · …');
  reconnect();
  backend.failRead('productOrders');
  await app.sees('Something went wrong while loading orders.', 'Paid');
  await app.doesNotSee('0 orders', 'No orders.');
});

test('feedback with a photo arrives, and its sender follows its status', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const message = 'Товч дарахад юу ч болохгүй байна.';
  const card = rowWith(app, message);
  const sent = member.page.getByTestId('sent-report');
  await openConsole(app, '/admin/feedback');
  await member.signIn('org', '/profile/feedback');
  await member.press(/^Юу болсон бэ\?/);
  await member.text('Алдаа гарч байна').click();
  await member.field('Дэлгэрэнгүй бичнэ үү').fill(message);
  await member.pickPhoto(member.button('Зураг хавсаргах'));
  await member.sees('1/4');
  await member.press('Илгээх');

  await expect(card).toContainText(/^Нарлаг өргөө СӨХPendingOrganization · Something is broken · /);
  await expect(card.locator('img')).toHaveJSProperty('naturalWidth', 240);
  const [tab] = await Promise.all([
    app.page.waitForEvent('popup'),
    rowButton(app, message, 'Photo 1').click(),
  ]);
  await expect(tab).toHaveURL(/\/feedback\/org\/.+signature=/);
  await tab.close();

  const relent = backend.failCall('adminSetFeedbackStatus', 'Try later.');
  await rowButton(app, message, 'Being looked at').click();
  await app.sees('Нарлаг өргөө СӨХ: Try later.');
  relent();
  const answer = backend.holdCall('adminSetFeedbackStatus');
  await rowButton(app, message, 'Being looked at').click();
  await expect(rowButton(app, message, 'Mark as resolved')).toBeDisabled();
  await app.doesNotSee(/Try later\.$/);
  answer();
  await expect(sent).toContainText('Авч үзэж байна');

  await rowButton(app, message, 'Mark as resolved').click();
  await expect(sent).toContainText('Шийдэгдсэн');
  await app.sees('All 5', 'Pending 1', 'Resolved 3');
  const feedbackId = backend.list('feedback', { message })[0]?.id;
  expect(await backend.received('adminSetFeedbackStatus', 3)).toEqual({
    feedbackId,
    status: 'resolved',
  });

  backend.patch(`feedback/${feedbackId}`, { name: undefined, photos: ['feedback/org/lost.png'] });
  await expect(card).toContainText('Name unknown');
  await expect(rowButton(app, message, 'Photo 1')).toBeDisabled();
  await expect(card.locator('img')).toHaveCount(0);

  backend.failRead('feedback');
  await app.sees(/^Failed to load: /, 'All …');
  await app.doesNotSee('No requests have been received yet.');
});

test('an application arrives and is accepted; its links carry only the contact', async ({
  app,
  otherApp: visitor,
  backend,
}) => {
  await openConsole(app, '/admin/volunteers');
  await app.sees('All 3');
  await visitor.open('/help', { language: 'en' });
  await visitor.press(/^Volunteer programme/);
  await visitor.fill({ Name: 'Сараа', 'Phone number': '99112233' });
  await visitor.press(/^Area of interest/);
  await visitor.text('Waste-sorting training').click();
  await visitor.press('Send request');
  await expect(app.role('listitem').first()).toContainText(/^СарааШинэ[\d.]+ · Хог ангилах/);
  const applicationId = backend.list('volunteerApplications', { name: 'Сараа' })[0]?.id;

  const phone = '9911 2233,*#06#';
  const email = 'a@b.mn,c@d.mn?body=x';
  backend.patch(`volunteerApplications/${applicationId}`, { phone, email });
  await app.role('link', phone).click();
  await app.role('link', email).click();
  await expect
    .poll(() => app.openedLinks())
    .toEqual(['tel:9911223306', 'mailto:a@b.mn%2Cc%40d.mn%3Fbody%3Dx']);

  await rowButton(app, 'Сараа', 'Хүлээн авсан').click();
  await app.sees('Шинэ 1', 'Хүлээн авсан 2');
  expect(backend.callsTo('adminUpdateVolunteerApplication')).toEqual([
    { applicationId, status: 'accepted' },
  ]);

  backend.patch('volunteerApplications/volunteer-1', { status: 'lost', createdAt: undefined });
  await expect(app.role('listitem').last()).toContainText('АнужинШинэ—');
  await app.sees('All 4', 'Шинэ 0');

  backend.failRead('volunteerApplications');
  await app.sees(/^Failed to load: /, 'Сараа');
  await rowButton(app, 'Сараа', 'Татгалзсан').click();
  await expect(app.role('alert')).toHaveCount(2);
  expect(backend.callsTo('adminUpdateVolunteerApplication')).toHaveLength(1);
});
