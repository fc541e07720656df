import { distanceKm, pointOf } from '@/core/geo';
import type * as calls from '@/domain/orders/calls';
import { canRequestRefund } from '@/domain/orders/refund';
import { WASTE_CATEGORIES, WASTE_UNITS } from '@/domain/orders/haul';

import { createCheckout, payCheckout } from '../../engine/checkouts';
import { now } from '../../engine/clock';
import { config, requireTestMode } from '../../engine/config';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { setting } from '../../engine/settings';
import { notify, users } from '../../engine/users';
import { awardPoints, bookMoney } from '../../ledger';
import { requireActivePlan, requireSignedAgreement } from '../membership-rules';
import { isPositive } from './catalogue';
import {
  activeCenters,
  announce,
  checkPlacement,
  newOrderFields,
  orderDeadline,
} from './lifecycle';
import {
  pickupOrders,
  requireClaimedOrder,
  requireOrder,
  requireOwnOrder,
  requireStatus,
  type Order,
} from './store';

type HaulCall = Extract<keyof typeof calls, `${string}Haul${string}`>;

/** The fee grows with the distance to the nearest buying point, in steps of 100 ₮. */
export function haulPrice({
  location,
  amountValue,
}: Pick<calls.NewHaulOrder, 'location' | 'amountValue'>) {
  const place = { lat: location.latitude, lng: location.longitude };
  const depots = activeCenters().flatMap(({ profile }) => pointOf(profile.address) ?? []);
  const km = Math.min(...depots.map((depot) => distanceKm(depot, place)));
  if (km > setting('haulMaxCenterRadiusKm')) {
    refuse('failed-precondition', 'Таны байршлын ойролцоо хог ачих цэг алга байна.');
  }

  const fee =
    setting('haulFeeBaseMnt') +
    Math.max(0, km - setting('haulFeeFreeRadiusKm')) * setting('haulFeePerKmMnt') +
    amountValue * setting('haulFeePerUnitMnt');
  const feeMnt = Math.min(
    setting('haulFeeMaxMnt'),
    Math.max(setting('haulFeeMinMnt'), Math.round(fee / 100) * 100),
  );
  return { feeMnt, centerPayoutMnt: Math.round(feeMnt * (1 - setting('haulCommissionRate'))) };
}

function receiveFee(orderId: string) {
  const order = requireOrder(orderId);
  const paid = { paidAt: now(), haulCheckoutUrl: undefined };
  if (order.status !== 'pending_payment') {
    pickupOrders.update(orderId, {
      ...paid,
      refundState: 'owed',
      refundOwedReason: 'paid_after_cancel',
    });
    return;
  }
  announce(pickupOrders.update(orderId, { ...paid, status: 'open', expiresAt: orderDeadline() }));
  notify(order.requesterId, 'haul_order_paid', { orderId, feeMnt: order.feeMnt });
}

/** Opens the page on which an unpaid haul's fee is paid, and returns its address. */
export function openHaulCheckout(order: Order, returnUrl?: string): string {
  const { checkoutId, checkoutUrl } = createCheckout({
    title: 'Хог ачуулах үйлчилгээ',
    amountMnt: order.feeMnt ?? 0,
    returnUrl,
    next: order.requesterType === 'org' ? '/org/haul-requests' : '/user/haul-requests',
    onPaid: () => receiveFee(order.id),
  });
  pickupOrders.update(order.id, { checkoutId, haulCheckoutUrl: checkoutUrl });
  return checkoutUrl;
}

/** Pays the buying point for a finished haul and gives the requester its points. */
export function rewardHaul(order: Order, centerId: string): void {
  const { id: orderId, feeMnt = 0, centerPayoutMnt = 0, completedAt: createdAt } = order;
  bookMoney(centerId, {
    type: 'haul_credit',
    amountMnt: centerPayoutMnt,
    orderId,
    counterpartyName: order.requesterName,
    platformFeeMnt: feeMnt - centerPayoutMnt,
    dedupeKey: `haul:${orderId}`,
    createdAt,
  });
  awardPoints(order.requesterId, { type: 'earn_haul', amountMnt: feeMnt, createdAt });
}

export const haulFunctions: Handlers<Pick<typeof calls, HaulCall>> = {
  createHaulOrder(request, caller) {
    const requester = caller.require('regular', 'org');
    requireActivePlan(requester);
    requireSignedAgreement(requester);
    checkPlacement(request);
    const { category, amountValue, unit } = request;
    if (!WASTE_CATEGORIES.includes(category))
      refuse('invalid-argument', 'Хогны төрлөө сонгоно уу.');
    if (!isPositive(amountValue) || !WASTE_UNITS.includes(unit))
      refuse('invalid-argument', 'Хогны хэмжээ буруу байна.');

    const price = haulPrice(request);
    const order = pickupOrders.add({
      ...newOrderFields(requester, request),
      ...price,
      orderKind: 'haul',
      status: 'pending_payment',
      materials: [],
      wasteCategory: category,
      wasteAmountValue: amountValue,
      wasteAmountUnit: unit,
      wasteDescription: request.description,
      wastePhotoUrls: request.wastePhotoUrls,
    });
    const checkoutUrl = openHaulCheckout(order, request.returnUrl);
    return {
      orderId: order.id,
      feeMnt: price.feeMnt,
      ...(config.testMode ? { mock: true } : { mock: false, checkoutUrl }),
    };
  },

  devSimulateBylHaul({ orderId }, caller) {
    requireTestMode();
    payCheckout(requireOwnOrder(orderId, caller).checkoutId ?? '');
  },

  cancelHaulOrder({ orderId }, caller) {
    const order = requireOwnOrder(orderId, caller);
    requireStatus(order, ['pending_payment'], 'Зөвхөн төлбөр нь төлөгдөөгүй хүсэлтийг цуцална.');
    pickupOrders.update(orderId, {
      status: 'cancelled',
      cancelledAt: now(),
      haulCheckoutUrl: undefined,
    });
  },

  completeHaulOrder({ orderId }, caller) {
    const order = requireClaimedOrder(orderId, caller);
    if (order.orderKind !== 'haul')
      refuse('failed-precondition', 'Энэ нь хог ачуулах захиалга биш байна.');
    requireStatus(order, ['claimed'], 'Энэ захиалгыг дуусгах боломжгүй байна.');

    const done = pickupOrders.update(orderId, {
      status: 'completed',
      completedAt: now(),
      hasOpenIssue: undefined,
    });
    rewardHaul(done, caller.require().uid);
    notify(order.requesterId, 'haul_order_completed', { orderId });
  },

  requestHaulRefund({ orderId, reason }, caller) {
    const order = requireOwnOrder(orderId, caller);
    if (!canRequestRefund(order))
      refuse('failed-precondition', 'Энэ хүсэлтийн төлбөрийг буцаах боломжгүй байна.');

    pickupOrders.update(orderId, {
      status: 'refund_pending',
      statusBeforeRefund: order.status,
      refundState: 'requested',
      refundReason: reason,
      refundDeclineReason: undefined,
    });
    const { feeMnt, requesterName } = order;
    notify(order.requesterId, 'haul_refund_pending', { orderId, feeMnt });
    for (const admin of users.where({ type: 'admin' })) {
      notify(admin.id, 'haul_refund_requested', { orderId, feeMnt, requesterName, reason });
    }
  },
};
