import { DAY_MS } from '@/core/format/calendar';

import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import { pathOf } from './support/order-cards';
import { test } from './support/test';

test('a job card leads to its QR, or without a settlement to the intake; a haul ends on it', async ({
  app,
  backend,
}) => {
  const stories = ['orgAwaitingScan', 'haulOnRoute'] as const;
  const jobs = stories.map((story) => ({ path: pathOf(story), job: backend.get(pathOf(story)) }));
  backend.clear('pickupOrders');
  for (const { path, job } of jobs) backend.put(path, { ...job });
  const pickup = `/ctr/pickup/${seededOrderId('orgAwaitingScan')}`;
  await app.signIn('center', '/ctr');
  await app.sees('Хүлээгдэж буй ачилт (2)', '₮23,380', '+₮4,500');

  await app.press('Хог ачуулж дууссан');
  await app.sees('Хүлээгдэж буй ачилт (1)');
  await app.doesNotSee('Өнөөдрийн маршрут');

  await app.press('QR харах');
  await app.isAt(`${pickup}/qr?verifId=${seededSettlementId('orgAwaitingScan')}`);
  await app.page.goBack();
  backend.patch(pathOf('orgAwaitingScan'), { verificationId: null, verificationTotalMnt: null });
  await app.doesNotSee('Нийт төлбөр');
  await app.press('QR харах');
  await app.isAt(`${pickup}/intake`);
});

test('a failed read of the jobs is not passed off as an idle day', async ({ app, backend }) => {
  backend.failRead('pickupOrders');
  await app.signIn('center', '/ctr');
  await app.sees('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
  await app.doesNotSee('Одоогоор зөвшөөрөгдсөн ачилт алга байна.');
});

test('today’s route moves on at midnight', async ({ app }) => {
  await app.signIn('center', '/ctr');
  await app.sees('Портер · 2 зогсоол');
  await app.press(/^Маршрут$/);
  await app.page.clock.setFixedTime(Date.now() + DAY_MS);
  await app.press('Буцах');
  await app.sees('Портер · 1 зогсоол');
});
