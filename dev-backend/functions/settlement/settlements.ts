import { isValidPhone, normalizePhone } from '@/core/format/phone';
import type * as calls from '@/domain/settlement/calls';
import { MIN_CANCEL_REASON_LENGTH } from '@/domain/settlement/cancel-reason';
import { DISPUTE_REASONS } from '@/domain/settlement/dispute-reasons';
import type { SettlementScope } from '@/domain/settlement/records';

import { payCheckout } from '../../engine/checkouts';
import { now } from '../../engine/clock';
import { requireTestMode } from '../../engine/config';
import type { Caller, Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { nameOf, notify, users, type User } from '../../engine/users';
import { pickupOrders, requireClaimedOrder, requireStatus, type Order } from '../orders/store';
import { cancelCharge, raiseCharge } from './charges';
import { openDispute } from './disputes';
import { newSettlement } from './intake';
import { rate } from './ratings';
import {
  withScope,
  centerCharges,
  requireSettlement,
  requireParty,
  requireScope,
  settlementsOf,
  updateSettlement,
  type StoredSettlement,
} from './store';

const PRODUCER_TYPES = ['regular', 'org'] as const;

/** Only a household's scanner can lock a walk-in's code. */
const isHousehold = (user: User) => user.type === 'regular' && !user.suspendedAt;

const isUnanswered = ({ status }: StoredSettlement) => status === 'pending' || status === 'locked';

const isPastItsTime = ({ qrExpiresAt }: StoredSettlement) => Number(qrExpiresAt) <= Number(now());

/** A restart kills the order's earlier code. A dispute stays open, and a charge must be settled first. */
function retireEarlierCode({ verificationId }: Order) {
  if (!verificationId) return;
  const earlier = requireSettlement({ scope: 'verification', verifId: verificationId });
  if (earlier.status === 'awaiting_center_payment') {
    refuse('failed-precondition', 'Энэ захиалгын төлбөр хүлээгдэж байна.');
  }
  if (isUnanswered(earlier)) updateSettlement(earlier, { status: 'expired' });
}

/**
 * A second code for a household while the first is still valid is a restart: the first expires, or
 * it could be credited as well. One that was scanned on an earlier visit is left to be credited.
 */
function retireEarlierWalkIns(centerId: string, userId: string) {
  const dropoffs = settlementsOf('dropoff');
  for (const earlier of dropoffs.where({ centerId, userId })) {
    if (isUnanswered(earlier) && !isPastItsTime(earlier)) {
      dropoffs.update(earlier.id, { status: 'expired' });
    }
  }
}

function lock(scope: SettlementScope, qrToken: string, caller: Caller) {
  const { uid } = caller.require(...PRODUCER_TYPES);
  const row =
    settlementsOf(scope).find({ qrToken }) ?? refuse('invalid-argument', 'QR код буруу байна.');
  const settlement = withScope(scope, row);
  requireParty(uid, settlement.producerId);
  // A producer who left the review finds it again by scanning once more.
  if (settlement.status === 'locked') return { verifId: settlement.id };

  const lapsed = settlement.status === 'pending' && isPastItsTime(settlement);
  if (lapsed || settlement.status === 'expired')
    refuse('failed-precondition', 'QR кодын хугацаа дууссан байна.');
  requireStatus(settlement, ['pending'], 'Энэ QR код ашиглагдсан байна.');
  return { verifId: updateSettlement(settlement, { status: 'locked', scannedAt: now() }).id };
}

/** A settlement that waits for the calling producer to confirm or dispute it. */
function requireReview(ref: calls.SettlementRef, caller: Caller) {
  const { uid } = caller.require(...PRODUCER_TYPES);
  const settlement = requireSettlement(ref);
  requireParty(uid, settlement.producerId);
  requireStatus(settlement, ['locked'], 'Энэ тооцоонд хариу өгөх боломжгүй болсон.');
  return settlement;
}

function finalize(ref: calls.SettlementRef, caller: Caller) {
  const { centerId, orderId, totalMnt } = raiseCharge(requireReview(ref, caller));
  notify(centerId, 'verification_payment_due', { ...ref, orderId, amountMnt: totalMnt });
}

export const settlementFunctions: Handlers<typeof calls> = {
  generateVerificationQr({ orderId, ...intake }, caller) {
    const order = requireClaimedOrder(orderId, caller);
    if (order.orderKind === 'haul')
      refuse('failed-precondition', 'Хог ачуулах захиалгад тооцоо хийхгүй.');
    requireStatus(order, ['claimed', 'awaiting_verification'], 'Энэ захиалга хаагдсан байна.');
    retireEarlierCode(order);

    const { requesterId } = order;
    const fields = newSettlement(caller.require('center'), users.require(requesterId), intake);
    const { id: verifId, totalMnt } = settlementsOf('verification').add({
      ...fields,
      orderId,
      requesterId,
    });
    pickupOrders.update(orderId, {
      status: 'awaiting_verification',
      verificationId: verifId,
      verificationTotalMnt: totalMnt,
    });
    return { verifId };
  },

  initiateDropoff({ userPhone }, caller) {
    caller.require('center');
    if (!isValidPhone(userPhone)) refuse('invalid-argument', 'Утасны дугаар 8 оронтой байх ёстой.');
    const phone = normalizePhone(userPhone);
    const household =
      users.find((user) => isHousehold(user) && normalizePhone(user.phone) === phone) ??
      refuse('not-found', 'Энэ дугаартай хэрэглэгч бүртгэлгүй байна.');
    return { userUid: household.id, displayName: nameOf(household), phone };
  },

  generateDropoffQr({ userUid, ...intake }, caller) {
    const center = caller.require('center');
    const household = users.get(userUid);
    if (!household || !isHousehold(household)) refuse('not-found', 'Хэрэглэгч олдсонгүй.');
    retireEarlierWalkIns(center.uid, userUid);
    return {
      verifId: settlementsOf('dropoff').add({
        ...newSettlement(center, household, intake),
        userId: userUid,
      }).id,
    };
  },

  lockVerification: ({ qrToken }, caller) => lock('verification', qrToken, caller),
  lockDropoff: ({ qrToken }, caller) => lock('dropoff', qrToken, caller),

  finalizeVerification: ({ verifId }, caller) =>
    finalize({ scope: 'verification', verifId }, caller),
  finalizeDropoff: ({ verifId }, caller) => finalize({ scope: 'dropoff', verifId }, caller),

  submitDispute({ reason, comment, ...ref }, caller) {
    const settlement = requireReview(ref, caller);
    if (!DISPUTE_REASONS.includes(reason))
      refuse('invalid-argument', 'Гомдлын шалтгаанаа сонгоно уу.');
    const dispute = openDispute(settlement, reason, comment);
    notify(settlement.centerId, 'dispute_opened', { ...ref, disputeId: dispute.id });
  },

  centerCancelCharge({ reason, ...ref }, caller) {
    const { uid } = caller.require('center');
    const settlement = requireSettlement(ref);
    requireParty(uid, settlement.centerId);
    requireStatus(settlement, ['awaiting_center_payment'], 'Энэ тооцоог цуцлах боломжгүй болсон.');
    if (!(reason?.trim().length >= MIN_CANCEL_REASON_LENGTH))
      refuse('invalid-argument', 'Цуцлах шалтгаанаа бичнэ үү.');

    cancelCharge(settlement, reason);
    notify(settlement.producerId, 'verification_cancelled_by_center', { ...ref, reason });
  },

  devSimulateBylCharge({ chargeId }, caller) {
    requireTestMode();
    const { uid } = caller.require('center');
    requireParty(uid, centerCharges.require(chargeId, 'Нэхэмжлэх олдсонгүй.').centerId);
    payCheckout(chargeId);
  },

  submitRating({ scope, verifId, score, comment }, caller) {
    const { uid } = caller.require('center', ...PRODUCER_TYPES);
    const settlement = requireSettlement({ scope: requireScope(scope), verifId });
    requireParty(uid, settlement.centerId, settlement.producerId);
    requireStatus(
      settlement,
      ['completed', 'auto_credited'],
      'Тооцоо дууссаны дараа үнэлгээ өгнө үү.',
    );
    rate(settlement, uid, score, comment);
  },
};
