import type * as calls from '@/domain/orders/calls';
import type { OrderMaterial } from '@/domain/orders/records';

import { now } from '../../engine/clock';
import type { Account, Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { nameOf, notify } from '../../engine/users';
import { requireActivePlan, requireSignedAgreement } from '../membership-rules';
import { requireScore } from '../settlement/ratings';
import { requireLine } from './catalogue';
import { haulFunctions } from './hauls';
import {
  activeCenters,
  announce,
  checkPlacement,
  claimFields,
  newOrderFields,
  NO_CLAIM,
  orderDeadline,
} from './lifecycle';
import {
  orderFeedback,
  pickupOrders,
  requireClaimedOrder,
  requireOrder,
  requireOwnOrder,
  requireStatus,
  type StoredOrder,
} from './store';

type MaterialRequest = calls.OrderPlacement & { materials: OrderMaterial[] };

function openOrder(requester: Account, request: MaterialRequest, details: Partial<StoredOrder>) {
  requireActivePlan(requester);
  requireSignedAgreement(requester);
  checkPlacement(request);
  const { materials } = request;
  if (!materials?.length) refuse('invalid-argument', 'Дор хаяж нэг материал сонгоно уу.');
  for (const { materialId, estimatedQty } of materials) requireLine(materialId, estimatedQty);

  const order = pickupOrders.add({
    ...newOrderFields(requester, request),
    ...details,
    materials,
    status: 'open',
    expiresAt: orderDeadline(),
  });
  announce(order);
  return { orderId: order.id };
}

function preference(centerId: string | null) {
  if (!centerId) return {};
  const center =
    activeCenters().find(({ id }) => id === centerId) ??
    refuse('not-found', 'Сонгосон цэг олдсонгүй.');
  return { preferredCenterId: centerId, preferredCenterName: nameOf(center) };
}

export const orderFunctions: Handlers<typeof calls> = {
  ...haulFunctions,

  createPickupOrder(request, caller) {
    return openOrder(caller.require('org'), request, preference(request.preferredCenterId));
  },

  createSellRequest(request, caller) {
    return openOrder(caller.require('regular'), request, { orderKind: 'sell' });
  },

  cancelPickupOrder({ orderId }, caller) {
    const order = requireOwnOrder(orderId, caller);
    if (order.orderKind === 'haul')
      refuse('failed-precondition', 'Хог ачуулах хүсэлтийг эндээс цуцлах боломжгүй.');
    requireStatus(order, ['open', 'claimed'], 'Энэ захиалгыг цуцлах боломжгүй болсон.');

    pickupOrders.update(orderId, {
      status: 'cancelled',
      cancelledAt: now(),
      cancelReason: 'Захиалагч цуцалсан',
    });
    if (order.claimedByCenterId) notify(order.claimedByCenterId, 'order_cancelled', { orderId });
  },

  claimOrder({ orderId }, caller) {
    const center = caller.require('center');
    requireActivePlan(center);
    requireSignedAgreement(center);
    const order = requireOrder(orderId);
    const takenByAnother = order.claimedByCenterId && order.claimedByCenterId !== center.uid;
    requireStatus(
      order,
      ['open'],
      takenByAnother ? 'Энэ захиалгыг өөр цэг авсан байна.' : 'Энэ захиалга нээлттэй биш байна.',
    );
    if (order.releasedByCenterIds?.includes(center.uid)) {
      refuse('failed-precondition', 'Болиулсан захиалгаа дахин авах боломжгүй.');
    }

    pickupOrders.update(orderId, { status: 'claimed', ...claimFields(center) });
    notify(order.requesterId, 'order_claimed', { orderId, centerName: nameOf(center) });
  },

  centerReleaseOrder({ orderId }, caller) {
    const order = requireClaimedOrder(orderId, caller);
    requireStatus(order, ['claimed'], 'Энэ захиалгыг болиулах боломжгүй болсон.');

    const reopened = pickupOrders.update(orderId, {
      ...NO_CLAIM,
      status: 'open',
      expiresAt: orderDeadline(),
      releasedByCenterIds: [...(order.releasedByCenterIds ?? []), caller.require().uid],
    });
    notify(order.requesterId, 'order_released_by_center', { orderId });
    announce(reopened);
  },

  submitOrderFeedback({ orderId, score, comment }, caller) {
    const order = requireOwnOrder(orderId, caller);
    requireStatus(
      order,
      ['completed', 'expired', 'cancelled'],
      'Захиалга дууссаны дараа санал өгнө үү.',
    );
    requireScore(score);
    if (orderFeedback.get(orderId)) refuse('already-exists', 'Та энэ захиалгад санал өгсөн байна.');

    orderFeedback.set(orderId, { score, comment, createdAt: now() });
    if (order.claimedByCenterId) {
      notify(order.claimedByCenterId, 'order_feedback', {
        orderId,
        producerName: order.requesterName,
        score,
        comment,
      });
    }
  },
};
