/*
 * Replays each order story on a shifted clock, as if its steps had happened in the past. An order
 * is placed, then claimed, settled and ended; these later steps skip themselves when the story
 * lacks what they need, so its fields decide how far the order gets. The steps rely on users,
 * materials and vehicles already in store. Walk-ins have no order and go straight to a settlement.
 */
import { platformPriceMnt } from '@/domain/orders/prices';

import { dayFromToday, now } from '../../engine/clock';
import { nameOf } from '../../engine/users';
import { vehicleFields, vehiclesOf } from '../../functions/fleet/vehicles';
import { currentRates, requireLine } from '../../functions/orders/catalogue';
import { haulPrice, openHaulCheckout, rewardHaul } from '../../functions/orders/hauls';
import { claimFields, newOrderFields, orderDeadline } from '../../functions/orders/lifecycle';
import {
  orderFeedback,
  pickupOrders,
  type Order,
  type StoredOrder,
} from '../../functions/orders/store';
import { ACCOUNTS, uidOf } from '../accounts';
import { picture } from '../pictures';
import { PLACES } from '../places';
import { accountOf, concludeSettlement, raiseSettlement, shifted } from './settlements';
import { fixedId } from './ids';
import { ORDER_STORIES, WALK_IN_STORIES, type Line, type OrderStory } from './stories';

const HOURS_TO_COLLECTION = 3;

function sellRow([materialId, estimatedQty]: Line) {
  const askingPriceMnt = platformPriceMnt(currentRates(), materialId);
  return {
    materialId,
    estimatedQty,
    unit: requireLine(materialId, estimatedQty).unit,
    askingPriceMnt,
  };
}

const pickupRow = ([materialId, estimatedQty, variantLabel]: Line) => ({
  materialId,
  estimatedQty,
  variantLabel,
});

function cargoFields(
  name: string,
  { by, lines = [], waste }: OrderStory,
  location: { latitude: number; longitude: number },
): Pick<StoredOrder, 'materials'> & Partial<StoredOrder> {
  // A story takes one of three shapes. With waste it is a haul; otherwise an organisation gets
  // plain pickup rows without an orderKind, and other accounts get a 'sell' order whose rows carry
  // an asking price.
  if (!waste) {
    return ACCOUNTS[by].type === 'org'
      ? { materials: lines.map(pickupRow) }
      : { orderKind: 'sell', materials: lines.map(sellRow) };
  }
  const [wasteCategory, wasteAmountValue, wasteAmountUnit, wasteDescription] = waste;
  const photos = wasteDescription ? ['🛋️', '📦'] : [];
  // A haul has no materials; its price is worked out from location and amount. It is stored as
  // paid, and end overrides paidAt for a story that still awaits payment.
  return {
    orderKind: 'haul',
    materials: [],
    wasteCategory,
    wasteAmountValue,
    wasteAmountUnit,
    wasteDescription,
    wastePhotoUrls: photos.map((emoji, index) =>
      picture(`${name}-${index}`, { emoji, tone: 'amber' }),
    ),
    ...haulPrice({ location, amountValue: wasteAmountValue }),
    paidAt: now(),
  };
}

function place(name: string, story: OrderStory, date = dayFromToday(0)): Order {
  const { times = ['morning', 'afternoon'], prefers } = story;
  const account = accountOf(story.by);
  // A story's own place wins over this saved address, and the personal address is used only if
  // there is no other. With none at all the location falls back to 0, 0.
  const saved = account.profile.address ?? account.profile.personalAddress;
  const address = story.place ? PLACES[story.place] : saved;
  const location = { latitude: address?.lat ?? 0, longitude: address?.lng ?? 0 };
  const preferredWindows = times.map((timeOfDay) => ({ date, timeOfDay }));

  // Later spreads win: the cargo fields go over the general ones, and status and deadline are
  // fixed last. The account is copied to carry the chosen address, so the original object keeps
  // its own.
  return pickupOrders.set(fixedId(name), {
    ...newOrderFields(
      { ...account, profile: { ...account.profile, address } },
      { location, preferredWindows },
    ),
    ...cargoFields(name, story, location),
    ...(prefers && {
      preferredCenterId: uidOf(prefers),
      preferredCenterName: nameOf(ACCOUNTS[prefers]),
    }),
    status: 'open',
    expiresAt: orderDeadline(),
  });
}

function claim(order: Order, { center, vehicle }: OrderStory) {
  if (!center) return;
  // Without a vehicle this is undefined, and spreading it below adds nothing. The route is planned
  // for the first preferred day.
  const route = vehicle && {
    ...vehicleFields(vehiclesOf(uidOf(center)).require(vehicle)),
    plannedRouteDate: order.preferredWindows[0]?.date,
  };
  pickupOrders.update(order.id, { status: 'claimed', ...claimFields(accountOf(center)), ...route });
}

function settle(
  name: string,
  { id: orderId }: Order,
  { by, center, lines = [], settled, stars }: OrderStory,
) {
  if (!center || !settled) return;
  const settlement = raiseSettlement(name, { by, center, lines }, orderId);
  // The order is linked to its settlement before that is concluded, so concluding starts from an
  // order that awaits verification.
  pickupOrders.update(orderId, {
    status: 'awaiting_verification',
    verificationId: settlement.id,
    verificationTotalMnt: settlement.totalMnt,
  });
  concludeSettlement(settlement, { settled, stars });
  if (stars)
    orderFeedback.set(orderId, {
      score: stars,
      comment: 'Цагтаа ирж, хурдан ачсан.',
      createdAt: now(),
    });
}

function end({ id }: Order, { end: status, center }: OrderStory) {
  if (!status) return;
  // Builds the extra fields for each status and picks one set. For 'pending_payment' the undefined
  // values go over the paidAt and deadline set by place.
  const details: Partial<StoredOrder> = {
    expired: {},
    completed: { completedAt: now() },
    cancelled: { cancelledAt: now(), cancelReason: 'Захиалагч цуцалсан' },
    pending_payment: { paidAt: undefined, expiresAt: undefined },
    refund_pending: { refundState: 'requested' as const, statusBeforeRefund: 'expired' as const },
    refunded: { refundState: 'refunded' as const },
  }[status];
  const order = pickupOrders.update(id, { ...details, status });
  if (status === 'pending_payment') openHaulCheckout(order);
  if (status === 'completed' && center) rewardHaul(order, uidOf(center));
}

function tell(name: string, story: OrderStory) {
  // Worked out before the clock is shifted, so story.day counts from the actual today. When it is
  // undefined, place uses its default, dayFromToday(0), which is evaluated inside the shift.
  const date = story.day === undefined ? undefined : dayFromToday(story.day);
  shifted({ hours: -story.hoursAgo }, () => {
    const order = place(name, story, date);
    shifted({ minutes: 20 }, () => claim(order, story));
    // Counts from the time of ordering. The cap at the story's age keeps this step out of the
    // future: an order of 48 hours ago is settled 45 hours ago, and one of 2 hours ago is settled
    // now.
    shifted({ hours: Math.min(HOURS_TO_COLLECTION, story.hoursAgo) }, () => {
      settle(name, order, story);
      end(order, story);
    });
  });
}

/** Orders of every kind and status with their settlements, and the walk-ins of recent weeks. */
export function seedOrders(): void {
  for (const [name, story] of Object.entries(ORDER_STORIES)) tell(name, story);
  for (const [name, story] of Object.entries(WALK_IN_STORIES)) {
    shifted({ hours: -story.hoursAgo }, () =>
      concludeSettlement(raiseSettlement(name, story), story),
    );
  }
}
