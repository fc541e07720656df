import { checkouts, payCheckout } from '../dev-backend/engine/checkouts';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { expect, test } from './support/test';

const WALLET = `wallets/${ACCOUNTS.household.uid}`;
const HANDOUT = '📄 Санамж хуудас';
const BOOK = /^Сургалт захиалах/;

test('a free course is booked, found in the bookings, and its lesson played', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/courses');
  await app.press('Төрлөөр шүүх: Бүх төрөл');
  await app.role('dialog').getByText('Зөвлөх').click();
  await app.doesNotSee('Гэртээ дахивар ангилах нь');
  await app.press('Төрлөөр шүүх: Зөвлөх');
  await app.role('dialog').getByText('Бүх төрөл').click();
  await app.press(/Гэртээ дахивар ангилах нь/);

  await app.sees('2 хичээл', 'Үнэгүй');
  await app.doesNotSee('Хичээлүүд', 'Төлөх дүн');
  expect(backend.openListens('courses/home-sorting/content')).toBe(0);
  await app.press('Бүртгүүлэх');

  await app.sees('Амжилттай бүртгэгдлээ');
  await app.isAt('/bookings');
  expect(await backend.received('bookCourse')).toEqual({
    courseId: 'home-sorting',
    returnUrl: expect.stringMatching(/\/payment\/return$/),
  });
  const booking = app.role('group', 'Гэртээ дахивар ангилах нь');
  await expect(booking).toContainText('Баталгаажсан');
  await booking.getByRole('button', { name: 'Сургалтаа үзэх' }).click();

  await app.sees('1. Хуванцрын тэмдэглэгээ', '2. Цаас, шил, металл', HANDOUT);
  const video = app.page.getByTitle('Хуванцрын тэмдэглэгээ').last();
  await video.evaluate((player: HTMLVideoElement) => player.play());
  await expect
    .poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime))
    .toBeGreaterThan(0.2);

  const [file] = await Promise.all([app.page.waitForEvent('popup'), app.text(HANDOUT).click()]);
  await expect(file).toHaveURL(/home-sorting-lesson-1/);
});

test('points alone pay for a course, with no payment page and though it is left', async ({
  app,
  backend,
}) => {
  backend.patch(WALLET, { pointsBalance: 2500 });
  await app.signIn('household', '/courses/advice');
  await app.role('radio', 'Оноогоор төлөх').click();
  await app.sees('2,000 оноо ашиглана.', '0₮');
  const release = backend.holdCall('bookCourse');
  await app.press('Оноогоор захиалах');
  await backend.received('bookCourse');
  await app.press('Буцах');
  await app.isAt('/user');
  release();

  await app.isAt('/bookings');
  await expect(app.role('group', /зөвлөгөө/)).toContainText(
    /Баталгаажсан.*\(2,000 оноо\).*Оноогоор төлсөн.*Оноогоор/,
  );
  expect(backend.get(WALLET)).toMatchObject({ pointsBalance: 500 });
  expect(app.page.context().pages()).toHaveLength(1);
  expect(backend.callsTo('confirmPendingPayment')).toEqual([]);
});

test('a full course takes no booking, and one that was cancelled does not count', async ({
  app,
  backend,
}) => {
  backend.put('bookings/later', {
    userUid: ACCOUNTS.household.uid,
    courseId: 'upcycling',
    status: 'cancelled',
    createdAt: new Date(),
  });
  await app.signIn('household', '/courses/upcycling');
  await app.sees('Та энэ сургалтад бүртгэгдсэн байна.');

  const [booked] = backend.list('bookings', { courseId: 'upcycling', status: 'confirmed' });
  backend.patch(`bookings/${booked?.id}`, { status: 'cancelled' });
  await expect(app.button('Суудал дүүрсэн')).toBeDisabled();
  await app.sees('Дүүрсэн');
  await app.doesNotSee(/^Та бүртгэгдсэн\./);
});

test('points and money together take a seat', async ({ app, otherApp, backend }) => {
  backend.patch(WALLET, { pointsBalance: 5000 });
  await otherApp.signIn('org', '/org/courses');
  await otherApp.sees('8 суудал');

  await app.signIn('household', '/courses/compost');
  await app.role('radio', 'Оноогоор төлөх').click();
  await app.sees('5,000 оноо ашиглана · үлдсэнийг мөнгөөр 40,000₮.', '−5,000₮');
  await app.checkout(app.button('Сургалт захиалах · 40,000₮'));

  await app.isAt('/bookings');
  expect(await backend.received('bookCourse')).toMatchObject({ pointsToRedeem: 5000 });
  await expect(app.role('group', /бордоо/).first()).toContainText(
    /Баталгаажсан.*\(5,000 оноо\).*40,000₮.*Картаар.*Худалдаж авсан/,
  );
  await otherApp.sees('7 суудал');
});

test('an abandoned checkout is cancelled, and the form comes back', async ({ app, backend }) => {
  await app.page.clock.install();
  await app.signIn('household', '/courses/compost');
  await app.checkout(app.button(BOOK), 'cancel');
  await app.sees(/^Төлбөр хүлээгдэж байна/);
  await expect(async () => {
    await app.page.clock.fastForward(3000);
    expect(backend.callsTo('confirmPendingPayment')).toHaveLength(10);
  }).toPass({ intervals: [100] });

  await app.press('Миний бүртгэл');
  await expect(app.role('group', /бордоо/).first()).toContainText('Нийт45,000₮');
  const mend = backend.failCall('cancelBooking', 'Түр боломжгүй байна.');
  await app.press('Бүртгэл цуцлах');
  await app.sees('Түр боломжгүй байна.', 'Төлбөр хүлээгдэж буй');
  mend();
  await app.press('Бүртгэл цуцлах');
  await app.sees('Бүртгэл цуцлагдлаа');
  await app.doesNotSee('Төлбөр хүлээгдэж буй');

  await app.press('Буцах');
  await expect(app.button(BOOK)).toBeEnabled();
  await app.doesNotSee('Төлбөр хүлээгдэж байна');
});

test('a course whose payment was confirmed late opens, and stays open', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await app.signIn('household', '/courses');
  await app.press(/бордоо хийх/);
  await app.checkout(app.button(BOOK), 'close');
  await expect(async () => {
    await app.page.clock.fastForward(3000);
    expect(backend.callsTo('confirmPendingPayment')).toHaveLength(10);
  }).toPass({ intervals: [100] });
  await app.press('Буцах');

  payCheckout(checkouts.all().at(-1)?.id ?? '');
  await app.press(/бордоо хийх/);
  await app.sees('Амжилттай бүртгэгдлээ', 'Та энэ сургалтад бүртгэгдсэн байна.');
  await app.isAt('/courses/compost');
});

test('a refusal keeps the form, and test mode needs no payment page', async ({ app, backend }) => {
  backend.setTestMode(true);
  const mend = backend.failCall('bookCourse', 'Түр боломжгүй байна.');
  await app.signIn('household', '/courses/advice');
  await app.press(BOOK);
  await expect(app.role('alert')).toHaveText('Түр боломжгүй байна.');

  mend();
  await app.press(BOOK);
  await expect(app.role('group', /зөвлөгөө/)).toContainText('Баталгаажсан');
  expect(backend.callsTo('confirmPendingPayment')).toEqual([]);
});

test('a comment reaches others, and only its author may delete it', async ({
  app,
  otherApp,
  backend,
}) => {
  await app.signIn('household', '/courses/river-day');
  await otherApp.signIn('center', '/courses/river-day');
  await app.sees(/^Та бүртгэгдсэн\. Хичээл нэмэгдмэгц/, 'Сэтгэгдэл алга');

  const field = app.field('Сэтгэгдэл бичих…');
  const mend = backend.failCall('postCourseComment', 'Түр боломжгүй байна.');
  await field.fill('  Хэдэн цагт цуглах вэ? ');
  await app.press('Сэтгэгдэл үлдээх');
  await app.sees('Түр боломжгүй байна.');
  mend();
  await app.press('Сэтгэгдэл үлдээх');
  await expect(field).toHaveValue('');

  await otherApp.sees('Батын Сарнай', 'Хэдэн цагт цуглах вэ?');
  await otherApp.doesNotSee('Устгах');
  await app.press('Устгах');
  await otherApp.sees('Сэтгэгдэл алга');
});

test('a link whose id is a path is not found, and reads nothing', async ({ app, backend }) => {
  await app.signIn('household2', '/courses/home-sorting%2Fcontent%2Flesson-1');
  await app.sees('Сургалт олдсонгүй');
  expect(backend.openListens('courses')).toBe(0);
});
