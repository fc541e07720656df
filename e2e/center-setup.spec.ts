import { fmtMnt } from '@/core/format/numbers';

import { payCheckout } from '../dev-backend/engine/checkouts';
import { updateProfile } from '../dev-backend/engine/users';
import { seededSettlementId } from '../dev-backend/seed/orders/ids';
import { expect, test } from './support/test';

test('editing a vehicle clears what was emptied, and a failed deletion says so', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/profile/vehicles');
  await app.press('Засах: Портер');
  await app.field('Даац, кг (заавал биш)').fill('');
  await app.role('checkbox', /^Ээлжийн жолоочтой/).click();
  const release = backend.holdCall('updateVehicle');
  await app.press('Хадгалах');
  await expect(app.field('Жолоочийн утас')).toBeDisabled();
  release();
  await app.sees('4821 УБА · Porter II · 2016 он · 900₮/км');
  expect(await backend.received('updateVehicle')).toMatchObject({
    vehicleId: 'porter',
    capacityKg: null,
    driverPhone: '99223344',
    shiftDriverName: null,
    shiftDriverPhone: null,
  });

  const mend = backend.failCall('deleteVehicle', 'Түр хүлээнэ үү.');
  await app.press('Устгах: Портер');
  await app.sees('Түр хүлээнэ үү.');
  mend();
  await app.press('Устгах: Портер');
  await app.doesNotSee('Портер');
});

test('a vehicle whose answer was lost is not added a second time', async ({ app, backend }) => {
  backend.loseAnswer('addVehicle');
  await app.signIn('center', '/profile/vehicles');
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await app.fill({ 'Улсын дугаар (1234)': '1234', 'Улсын дугаар (УБА)': 'УБА' });
  await app.press('Нэмэх');
  await app.sees(/^Серверээс хариу ирсэнгүй/, '1234 УБА');
  await expect(app.button('Тээврийн хэрэгсэл нэмэх')).toBeVisible();
});

test('an account that is no buying point is offered no vehicles', async ({ app }) => {
  await app.signIn('org', '/profile/vehicles');
  await app.sees('Тээврийн хэрэгсэл шаардлагагүй');
  await app.doesNotSee('Тээврийн хэрэгсэл нэмэх');
});

test('without the catalogue the buy list cannot be saved, nor is a month called empty', async ({
  app,
  backend,
}) => {
  backend.failRead('materials');
  await app.signIn('center', '/ctr/buylist');
  await expect(app.button('Дахин оролдох')).toBeVisible();
  await expect(app.button('Хадгалах')).toBeDisabled();

  await app.restart('/ctr/performance');
  await expect(app.button('Дахин оролдох')).toBeVisible();
  await app.doesNotSee('Энэ хугацаанд цуглуулсан материал алга байна.');
});

test('the buy list is saved whole, and never before it is known', async ({ app, backend }) => {
  const name = String(backend.get('materials/copper')?.name);
  const release = backend.holdRead('materials');
  await app.signIn('center', '/ctr/buylist');
  await expect(app.button('Хадгалах')).toBeDisabled();
  release();

  await app.role('checkbox', name).click();
  await expect(app.button('Хадгалах')).toBeDisabled();
  await app.field(`Үнэ: ${name}`).fill('12 500');
  await app.press('Хадгалах');

  await app.sees('Дахиврын ханш хадгалагдлаа');
  expect(await backend.received('setCenterBuyList')).toEqual({
    buyList: expect.arrayContaining([{ materialId: 'copper', pricePerUnitMnt: 12500 }]),
  });
  await app.press('Буцах');
  await app.sees('9 төрөл');
});

test('two phones change a price and a vehicle, and neither undoes what the other did', async ({
  app,
  otherApp,
  backend,
}) => {
  for (const phone of [app, otherApp]) await phone.signIn('center', '/ctr/buylist');
  await otherApp.fill({ 'Үнэ: Шил': '91' });
  await otherApp.press('Хадгалах');
  await expect(app.field('Үнэ: Шил')).toHaveValue('91');
  await app.fill({ 'Үнэ: Цаас': '240' });
  await app.press('Хадгалах');
  expect(await backend.received('setCenterBuyList', 2)).toEqual({
    buyList: expect.arrayContaining([
      { materialId: 'paper', pricePerUnitMnt: 240 },
      { materialId: 'glass', pricePerUnitMnt: 91 },
    ]),
  });

  for (const phone of [app, otherApp]) {
    await phone.restart('/profile/vehicles');
    await phone.press('Засах: Портер');
  }
  await otherApp.fill({ 'Жолоочийн утас': '88887777' });
  await app.fill({ 'Даац, кг (заавал биш)': '999' });
  await otherApp.press('Хадгалах');
  await backend.received('updateVehicle');
  await app.press('Хадгалах');
  expect(await backend.received('updateVehicle', 2)).toMatchObject({
    capacityKg: 999,
    driverPhone: '88887777',
  });
});

test('a buy list that was opened offline takes in what has changed since', async ({
  app,
  backend: _seeded,
}) => {
  const price = app.field('Үнэ: Цаас');
  await app.signIn('center', '/ctr');
  await app.sees('8 төрөл');
  // The running rates: the catalogue is there too.
  await app.text('Аккумулятор').first().waitFor();
  const reconnect = await app.loseConnection();
  updateProfile('center', { buyList: [{ materialId: 'paper', pricePerUnitMnt: 999 }] });
  await app.press(/^Дахиврын ханш/);
  await expect(price).toHaveValue('220');

  reconnect();
  await expect(price).toHaveValue('999', { timeout: 30_000 });
});

test('a paid settlement counts in the figures, and a failed read shows none', async ({
  app,
  backend,
}) => {
  test.slow();
  for (const path of ['verifications', 'dropoffs', 'centerCharges'])
    backend.clear(path, { status: 'completed' });
  const mend = backend.failRead('ratings');
  await app.signIn('center', '/ctr/performance');
  await expect(app.button('Дахин оролдох')).toBeVisible();
  await app.doesNotSee('₮ 0');

  const settlement = backend.get(`verifications/${seededSettlementId('orgAwaitingPayment')}`);
  payCheckout(String(settlement?.chargeId));
  await app.retryAfter(mend);

  await app.sees(fmtMnt(Number(settlement?.totalMnt)), '4 ширхэг');
  await expect(app.role('group', 'хүлээн авсан ачилт: 1')).toBeVisible();
  await expect(app.role('group', 'цуглуулсан жин: 95 кг')).toBeVisible();
});
