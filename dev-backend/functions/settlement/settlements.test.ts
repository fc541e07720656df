import type { SettlementScope } from '@/domain/settlement/records';

import { control } from '../../control';
import { payCheckout } from '../../engine/checkouts';
import { dayFromToday } from '../../engine/clock';
import { updateProfile } from '../../engine/users';
import { transactionsOf, walletOf } from '../../ledger';
import { ACCOUNTS } from '../../seed/accounts';
import { seededOrderId, seededSettlementId } from '../../seed/orders/ids';
import { PLACES } from '../../seed/places';
import { orderFunctions as orders } from '../orders/pickups';
import { requireOrder } from '../orders/store';
import { eraseAccount } from '../profile';
import { settlementFunctions as settlement } from './settlements';
import { requireSettlement } from './store';

const { call } = control;

// The center's own price of plastic is 660; it has none for copper, whose platform price is 18,000.
const INTAKE = {
  items: [
    { materialId: 'plastic', quantity: 12.5 },
    { materialId: 'copper', quantity: 0.25 },
  ],
  evidencePhotoUrls: ['evidence/center/a.jpg', 'evidence/center/b.jpg'],
};

const read = (verifId: string, scope: SettlementScope = 'verification') =>
  requireSettlement({ scope, verifId });
const tokenOf = (verifId: string, scope?: SettlementScope) => ({
  qrToken: read(verifId, scope).qrToken ?? '',
});
const weigh = (orderId: string) =>
  call('center', settlement.generateVerificationQr, { orderId, ...INTAKE }).verifId;

beforeEach(() => control.reset());

test("an intake is never priced by the platform's size price", () => {
  updateProfile('center', { buyList: [] });
  const { verifId } = call('center', settlement.generateVerificationQr, {
    orderId: seededOrderId('orgClaimed'),
    items: [{ materialId: 'battery', quantity: 1, variantLabel: 'Том' }],
    evidencePhotoUrls: ['evidence/center/a.jpg'],
  });
  expect(read(verifId).totalMnt).toBe(20_000);
});

test('an order goes from creation to a wallet credited less the commission', () => {
  const before = walletOf('org').balanceMnt;
  const { orderId } = call('org', orders.createPickupOrder, {
    addressId: 'primary',
    location: { latitude: PLACES.seoulStreet.lat, longitude: PLACES.seoulStreet.lng },
    materials: [{ materialId: 'plastic', estimatedQty: 10 }],
    preferredWindows: [{ date: dayFromToday(1), timeOfDay: 'morning' }],
    preferredCenterId: null,
  });
  call('center', orders.claimOrder, { orderId });
  const verifId = weigh(orderId);
  expect(requireOrder(orderId)).toMatchObject({
    status: 'awaiting_verification',
    verificationTotalMnt: 12_750,
  });

  expect(() => call('org', settlement.finalizeVerification, { verifId })).toThrow(
    'хариу өгөх боломжгүй',
  );
  expect(() => call('org2', settlement.lockVerification, tokenOf(verifId))).toThrow('хамааралгүй');
  call('org', settlement.lockVerification, tokenOf(verifId));
  call('org', settlement.finalizeVerification, { verifId });
  expect(walletOf('org').balanceMnt).toBe(before);

  const chargeId = read(verifId).chargeId ?? '';
  payCheckout(chargeId);
  payCheckout(chargeId);
  expect(requireOrder(orderId).status).toBe('completed');
  expect(walletOf('org').balanceMnt - before).toBe(12_113);
  expect(transactionsOf('org').where({ orderId })).toMatchObject([
    { platformFeeMnt: 509, bylFeeMnt: 128 },
  ]);

  const rating = { scope: 'verification', verifId, score: 5 } as const;
  call('org', settlement.submitRating, rating);
  call('center', settlement.submitRating, rating);
  expect(() => call('org', settlement.submitRating, rating)).toThrow('үнэлгээ өгсөн');
  expect(control.list('ratings', { verifId })).toMatchObject([
    { rateeUid: 'center' },
    { rateeUid: 'org' },
  ]);
});

test("a pickup's token is no walk-in's, and a restart kills it", () => {
  const orderId = seededOrderId('sellClaimed');
  const first = tokenOf(weigh(orderId));
  expect(() => call('household', settlement.lockDropoff, first)).toThrow(
    expect.objectContaining({ code: 'invalid-argument' }),
  );

  const second = weigh(orderId);
  expect(() => call('household', settlement.lockVerification, first)).toThrow('хугацаа дууссан');
  expect(call('household', settlement.lockVerification, tokenOf(second))).toEqual({
    verifId: second,
  });
});

test('a walk-in is found by phone, and can be disputed', () => {
  for (const userPhone of ['70000000', ACCOUNTS.org.phone]) {
    expect(() => call('center', settlement.initiateDropoff, { userPhone })).toThrow(
      expect.objectContaining({ code: 'not-found' }),
    );
  }
  const { userUid } = call('center', settlement.initiateDropoff, {
    userPhone: ACCOUNTS.household.phone,
  });
  const { verifId } = call('center', settlement.generateDropoffQr, { userUid, ...INTAKE });
  call('household', settlement.lockDropoff, tokenOf(verifId, 'dropoff'));
  call('household', settlement.submitDispute, { scope: 'dropoff', verifId, reason: 'fraud' });

  expect(control.list('disputes', { relatedId: verifId })).toMatchObject([
    { status: 'open', openerId: 'household' },
  ]);
  expect(() => call('household', settlement.finalizeDropoff, { verifId })).toThrow(
    'хариу өгөх боломжгүй',
  );
});

test.each([
  ['at once is a restart', 0, 'expired'],
  ['on a later visit leaves the first its credit', 2, 'auto_credited'],
])('a second walk-in %s', (_, hours, status) => {
  const walkIn = () =>
    call('center', settlement.generateDropoffQr, { userUid: 'household', ...INTAKE }).verifId;
  const first = walkIn();
  call('household', settlement.lockDropoff, tokenOf(first, 'dropoff'));
  control.advanceClock({ hours });
  walkIn();

  control.advanceClock({ hours: 72 });
  expect(read(first, 'dropoff').status).toBe(status);
});

test('a refused restart leaves the running code alive', () => {
  const orderId = seededOrderId('orgAwaitingScan');
  const nothing = { orderId, items: [], evidencePhotoUrls: [] };
  expect(() => call('center', settlement.generateVerificationQr, nothing)).toThrow('материал');
  expect(read(seededSettlementId('orgAwaitingScan')).status).toBe('pending');
});

test('a charge blocks a restart, and once cancelled can no longer be paid', () => {
  const orderId = seededOrderId('orgAwaitingPayment');
  const verifId = seededSettlementId('orgAwaitingPayment');
  expect(() => weigh(orderId)).toThrow('төлбөр хүлээгдэж байна');

  call('center', settlement.centerCancelCharge, {
    scope: 'verification',
    verifId,
    reason: 'Жин зөрсөн',
  });
  expect(requireOrder(orderId)).toMatchObject({
    status: 'cancelled_by_center',
    cancelReason: 'Жин зөрсөн',
  });
  expect(() => payCheckout(read(verifId).chargeId ?? '')).toThrow('хүчингүй');
});

test.each([
  ['orgAwaitingScan', 0.5, 'expired', 'awaiting_verification'],
  ['orgAwaitingPayment', 24, 'payment_failed', 'cancelled_by_payment_failure'],
  ['org2InReview', 72, 'auto_credited', 'completed'],
] as const)('%s, left for %d hours, becomes %s', (story, hours, status, orderStatus) => {
  control.advanceClock({ hours });
  expect(read(seededSettlementId(story)).status).toBe(status);
  expect(requireOrder(seededOrderId(story)).status).toBe(orderStatus);
});

test('a settlement in review is credited in time, though its buying point was deleted', () => {
  eraseAccount('center');
  control.advanceClock({ hours: 72 });
  expect(read(seededSettlementId('org2InReview')).status).toBe('auto_credited');
});
