import { control } from '../control';
import { allows } from '../engine/access';
import { checkouts, payCheckout } from '../engine/checkouts';
import { walletOf } from '../ledger';
import { uidOf, type Who } from '../seed/accounts';
import { bookings, courseFunctions, courses } from './courses';

const book = (who: Who, courseId: string, pointsToRedeem?: number) =>
  control.call(who, courseFunctions.bookCourse, { courseId, pointsToRedeem, returnUrl: '' });

const pay = (checkoutUrl = '') =>
  payCheckout(checkouts.find(({ id }) => checkoutUrl.endsWith(id))?.id ?? '');

const seesLessons = (who: Who, courseId: string) =>
  allows('read', {
    viewer: { uid: uidOf(who) },
    path: ['courses', courseId, 'content'],
    fields: {},
  });

beforeEach(() => control.reset());

test('lessons open with the confirmation of a booking, for that account and course alone', () => {
  const { checkoutUrl } = book('household', 'compost');
  expect(seesLessons('household', 'compost')).toBe(false);

  pay(checkoutUrl);
  expect(seesLessons('household', 'compost')).toBe(true);
  expect(seesLessons('household', 'home-sorting')).toBe(false);
  expect(seesLessons('household2', 'compost')).toBe(false);
});

test.each([
  ['a hidden course', 'draft', 0, 'Сургалт олдсонгүй.'],
  ['a full course', 'upcycling', 0, 'Суудал дүүрсэн байна.'],
  ['a course already booked', 'home-sorting', 0, 'Та энэ сургалтад бүртгэгдсэн байна.'],
  ['with more points than are held', 'compost', 40_000, 'Ашиглах оноо хэтэрсэн байна.'],
])('booking %s is refused', (_, courseId, points, message) => {
  expect(() => book('household2', courseId, points)).toThrow(message);
});

test('only its owner cancels a booking, which gives the points back and ends its checkout', () => {
  const balance = () => walletOf(uidOf('household')).pointsBalance;
  const before = balance();
  const { bookingId, checkoutUrl } = book('household', 'compost', 700);
  expect(balance()).toBe(before - 700);

  const cancel = (who: Who) => control.call(who, courseFunctions.cancelBooking, { bookingId });
  expect(() => cancel('org')).toThrow('Бүртгэл олдсонгүй.');
  cancel('household');
  expect(() => cancel('household')).toThrow('төлбөр хүлээгээгүй');
  expect(() => pay(checkoutUrl)).toThrow('төлбөр хүлээгээгүй');
  expect(balance()).toBe(before);
});

test('the last seat goes to whoever pays first', () => {
  courses.update('compost', { capacity: 1, confirmedCount: 0 });
  const [slow, quick] = [book('household', 'compost'), book('household2', 'compost')];
  pay(quick.checkoutUrl);

  expect(() => pay(slow.checkoutUrl)).toThrow('Суудал дүүрсэн байна.');
  expect(bookings.require(slow.bookingId).status).toBe('pending_payment');
});

test("an account cannot delete another's comment, but staff can", () => {
  const commentId = control.list('courses/compost/comments')[0]?.id ?? '';
  const remove = (who: Who) =>
    control.call(who, courseFunctions.deleteCourseComment, { courseId: 'compost', commentId });

  expect(() => remove('org')).toThrow('устгах эрхгүй');
  remove('admin');
  expect(control.list('courses/compost/comments')).toEqual([]);
});
