import { settlementFunctions } from '../dev-backend/functions/settlement/settlements';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import { picture } from '../dev-backend/seed/pictures';
import { tokenOf, typeCode } from './support/settlements';
import { expect, test } from './support/test';

test("a household's scan of a pickup's code falls back to the pickup's lock", async ({
  app,
  backend,
  camera,
}) => {
  backend.call('center', settlementFunctions.generateVerificationQr, {
    orderId: seededOrderId('sellClaimed'),
    items: [{ materialId: 'paper', quantity: 22 }],
    evidencePhotoUrls: [picture('paper')],
  });
  const verifId = backend.get(`pickupOrders/${seededOrderId('sellClaimed')}`)?.verificationId;
  const qrToken = tokenOf(`verifications/${verifId}`);

  await camera.show(qrToken);
  await app.signIn('household', '/user/scan');

  await app.isAt(`/user/verify?verifId=${verifId}&scope=verification`);
  await app.sees('72 цагийн дотор хариу өгөхгүй бол автоматаар баталгаажна.');
  expect(backend.callsTo('lockDropoff')).toEqual([{ qrToken }]);
  expect(backend.callsTo('lockVerification')).toEqual([{ qrToken }]);
});

test('after a hint or a refusal nothing is read until the user tries again', async ({
  app,
  backend,
  camera,
}) => {
  await camera.show('velm:c:24681357');
  await app.signIn('center', '/ctr/walkin/scan');
  await app.sees('Энэ бол сурагчийн код. Сурагчийн тушаалтыг бүртгэгч хүлээн авна.');

  await camera.show('velm:u:80000000');
  await app.press('Дахин оролдох');
  await app.sees('Энэ дугаартай хэрэглэгч бүртгэлгүй байна.');

  await camera.show('88114455');
  await app.press('Дахин оролдох');
  await app.sees('Хүлээн авалт бүртгэх', 'Доржийн Тэмүүлэн');
  expect(backend.callsTo('initiateDropoff')).toEqual([
    { userPhone: '80000000' },
    { userPhone: '88114455' },
  ]);
});

test.describe('without the camera', () => {
  test.use({ permissions: [] });

  test('a typed code still opens the review', async ({ app }) => {
    const verifId = seededSettlementId('walkInAwaitingScan');
    await app.signIn('household2', '/user/scan');
    await app.sees('Камер ашиглах зөвшөөрөл хэрэгтэй');

    await typeCode(app, 'not a code');
    await app.sees('QR код буруу байна.');
    await app.press('Болих');
    await app.press('Код гараар оруулах');
    await app.doesNotSee('QR код буруу байна.');
    await expect(app.field('Кодыг буулгана уу')).toHaveValue('not a code');

    await app.field('Кодыг буулгана уу').fill(tokenOf(`dropoffs/${verifId}`));
    await app.press('Үргэлжлүүлэх');
    await app.sees('Шалгаад батлах');
  });

  test('a collector goes on to the search by name or code', async ({ app }) => {
    await app.signIn('collector', '/collector/scan');
    await app.press('Нэр эсвэл кодоор хайх');
    await app.isAt('/collector/record');
  });
});
