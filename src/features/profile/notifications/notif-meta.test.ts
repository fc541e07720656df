import { notificationRecord } from '@/domain/notifications/records';

import { notifMeta } from './notif-meta';

const NEW_YEAR = new Date(2026, 0, 1).getTime();

const show = (type: unknown, payload: unknown) =>
  notifMeta(notificationRecord.read('n', { type, payload }), 'user');

test.each([
  ['order_credited', { amountMnt: 0 }, '₮ 0 таны хэтэвчид нэмэгдлээ'],
  ['order_credited', { amountMnt: '500' }, 'Дахиврын төлбөр хэтэвчид орлоо'],
  ['payout_paid', { netAmountMnt: 9900, amountMnt: 1 }, '₮ 9,900 таны банкны данс руу шилжлээ'],
  ['payout_failed', { reason: '' }, ''],
  ['verification_cancelled_by_center', { reason: '' }, 'Цэг захиалгыг цуцалсан'],
  ['child_handin_recorded', { schoolName: '', amountMnt: 0, points: 4 }, '₮ 0 · +4 оноо'],
  [
    'subscription_activated',
    { plan: '12m', expiresAtMs: NEW_YEAR, amountMnt: 0 },
    '12 сар багц · 2026.01.01 хүртэл',
  ],
  ['subscription_grace', { expiresAtMs: 0, expiresAt: NEW_YEAR }, '2026.01.01-нд дууссан'],
  ['subscription_expired', { plan: 'constructor', expiresAtMs: 1e20 }, 'constructor багц'],
  ['subscription_renewal_invoice', null, 'Багцаа сунгах нэхэмжлэл үүслээ'],
  ['order_issue', { reason: 'late' }, 'Хугацаа хоцорсон'],
  ['order_issue', { reason: 'Хаалга түгжээтэй' }, 'Хаалга түгжээтэй'],
  ['order_feedback', { producerName: 'Z', score: 4.5, comment: 'ok' }, 'Z · 4.5★ — ok'],
  ['order_feedback', undefined, 'Захиалагч захиалгын талаар санал үлдээлээ'],
])('%s with %j reads "%s"', (type, payload, body) => {
  expect(show(type, payload).body).toBe(body);
});

test('only a renewal invoice carries its payment page', () => {
  const payload = { plan: '3m', amountMnt: 8000, checkoutUrl: 'https://pay/1' };
  expect(show('subscription_renewal_invoice', payload)).toMatchObject({
    body: '3 сар багц · ₮ 8,000 · Дарж төлнө үү',
    externalUrl: 'https://pay/1',
    href: '/profile/subscription',
  });
  expect(show('admin_broadcast', payload).externalUrl).toBeUndefined();
});

test.each(['from_the_future', 'toString', 7])('the unknown type %s shows its own words', (type) => {
  expect(show(type, { title: 'A', body: 'B', href: '/news?x=1' })).toMatchObject({
    tone: 'neutral',
    title: 'A',
    body: 'B',
    href: '/news?x=1',
  });
});
