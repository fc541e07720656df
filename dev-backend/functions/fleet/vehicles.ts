/*
 * Manages a center's vehicles and the collection routes of the orders it has claimed. Assigning an
 * order copies the vehicle's details and the planned day onto it, and optimizeRoute then numbers
 * the orders of one vehicle and day. Because the orders hold copies, editing or deleting a vehicle
 * must also update the claimed orders assigned to it. Requesters can report a problem with a
 * claimed order, which is stored on the order and sent to the center.
 */
import { dotted } from '@/core/format/join';
import { pointOf } from '@/core/geo';
import type * as calls from '@/domain/fleet/calls';
import { ORDER_ISSUE_NOTE_MAX_LENGTH, ORDER_ISSUE_REASONS } from '@/domain/fleet/order-issues';
import { vehicleRecord, type Vehicle } from '@/domain/fleet/records';
import { orderPoint } from '@/domain/orders/distance';
import { isValidPlate } from '@/core/format/plate';

import { now } from '../../engine/clock';
import { collection, type Row, type Stored } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify } from '../../engine/users';
import { NO_ROUTE, requireUpcomingDay } from '../orders/lifecycle';
import { pickupOrders, requireClaimedOrder, requireOwnOrder, requireStatus } from '../orders/store';
import { encodePolyline, planRoute } from './route-plan';

type StoredVehicle = Stored<Vehicle, 'vehicleId'>;

const MAX_STOPS = 23;
const NOT_COLLECTABLE = 'Энэ захиалга ачилт хүлээж буй төлөвт биш байна.';

/**
 * Each center has its own collection, so another center's vehicle id is simply not found.
 */
export const vehiclesOf = (uid: string) => collection<StoredVehicle>(`users/${uid}/vehicles`);

const requireVehicle = (uid: string, vehicleId: string) =>
  vehiclesOf(uid).require(vehicleId, 'Тээврийн хэрэгсэл олдсонгүй.');

/**
 * Only orders still in "claimed" are matched. An order that has moved on keeps the vehicle details
 * it had, even when the vehicle is edited or deleted.
 */
const ordersOn = (claimedByCenterId: string, assignedVehicleId: string) =>
  pickupOrders.where({ claimedByCenterId, assignedVehicleId, status: 'claimed' });

/** What an order's requester may know of the vehicle that comes for it. */
export function vehicleFields(vehicle: Row<StoredVehicle>) {
  return {
    assignedVehicleId: vehicle.id,
    assignedVehicleName: vehicle.name,
    assignedVehiclePlate: vehicle.plateNumber,
    assignedDriverName: vehicle.driverName,
    assignedDriverPhone: vehicle.driverPhone,
  };
}

/** The vehicle to store. Reading it as a record drops nulls, unknown fields and mistyped values. */
function checkedVehicle(uid: string, fields: object, ownId?: string): StoredVehicle {
  // The id is the row's key and not one of its stored fields, so a blank one is passed in and
  // dropped again.
  const { vehicleId: _, ...vehicle } = vehicleRecord.read('', fields);
  const { plateNumber } = vehicle;
  if (!isValidPlate(plateNumber)) refuse('invalid-argument', 'Улсын дугаар буруу байна.');
  // Plates are unique within one center, not across centers. A vehicle being edited may keep its
  // own plate through ownId; a new vehicle has no ownId, so any match refuses it.
  const namesake = vehiclesOf(uid).find({ plateNumber });
  if (namesake && namesake.id !== ownId)
    refuse('already-exists', 'Энэ дугаартай тээврийн хэрэгсэл бүртгэлтэй байна.');
  return vehicle;
}

export const fleetFunctions: Handlers<typeof calls> = {
  addVehicle(input, caller) {
    const { uid } = caller.require('center');
    return {
      vehicleId: vehiclesOf(uid).add(checkedVehicle(uid, { ...input, createdAt: now() })).id,
    };
  },

  updateVehicle({ vehicleId, ...input }, caller) {
    const { uid } = caller.require('center');
    const stored = requireVehicle(uid, vehicleId);
    // Later spreads win: a field the input leaves out keeps its stored value, and a null replaces
    // it and is then dropped by checkedVehicle. createdAt comes last so that the input cannot
    // change it.
    const changed = checkedVehicle(
      uid,
      { ...stored, ...input, createdAt: stored.createdAt },
      vehicleId,
    );
    // The checked vehicle is stored whole and not as a patch, since a field that was cleared is
    // simply absent from it.
    const vehicle = vehiclesOf(uid).set(vehicleId, changed);
    for (const order of ordersOn(uid, vehicleId))
      pickupOrders.update(order.id, vehicleFields(vehicle));
  },

  deleteVehicle({ vehicleId }, caller) {
    const { uid } = caller.require('center');
    // An unknown vehicle is refused before anything changes. The orders can be released after the
    // deletion, because they are found by the vehicle's id alone.
    vehiclesOf(uid).delete(requireVehicle(uid, vehicleId).id);
    for (const order of ordersOn(uid, vehicleId)) pickupOrders.update(order.id, NO_ROUTE);
  },

  assignOrderToVehicle({ orderId, vehicleId, date }, caller) {
    const order = requireClaimedOrder(orderId, caller);
    requireStatus(order, ['claimed'], NOT_COLLECTABLE);
    requireUpcomingDay(date);
    const vehicle = requireVehicle(caller.require().uid, vehicleId);

    // NO_ROUTE must come first: spread last, it would clear the vehicle just assigned.
    pickupOrders.update(orderId, {
      ...NO_ROUTE,
      ...vehicleFields(vehicle),
      plannedRouteDate: date,
    });
    const vehicleLabel = dotted(vehicle.name, vehicle.plateNumber);
    notify(order.requesterId, 'order_scheduled', { orderId, plannedRouteDate: date, vehicleLabel });
  },

  unassignOrderFromRoute({ orderId }, caller) {
    requireStatus(requireClaimedOrder(orderId, caller), ['claimed'], NOT_COLLECTABLE);
    pickupOrders.update(orderId, NO_ROUTE);
  },

  optimizeRoute({ vehicleId, date }, caller) {
    const { uid, profile } = caller.require('center');
    requireVehicle(uid, vehicleId);
    // A route starts at the center's own address, so planning is refused until the profile has a
    // usable one.
    const depot =
      pointOf(profile.address) ??
      refuse('failed-precondition', 'Эхлээд цэгийнхээ хаягийг оруулна уу.');
    // Orders without a known point or planned for another day are left out here. They are not
    // changed, nor counted in omittedCount.
    const stops = ordersOn(uid, vehicleId).flatMap((order) => {
      const point = orderPoint(order);
      return point && order.plannedRouteDate === date ? { ...point, orderId: order.id } : [];
    });
    // With one stop or none there is nothing to put in order, and the orders are left as they are.
    if (stops.length < 2) return { optimized: false };

    const { legs, omitted, km, minutes } = planRoute(depot, stops, MAX_STOPS);
    legs.forEach((leg, index) => {
      pickupOrders.update(leg.stop.orderId, {
        routeSequence: index + 1,
        routeEtaClock: leg.eta,
        routeLegDistanceKm: leg.km,
      });
    });
    // Stops beyond the limit stay assigned to the vehicle but lose any place and time from an
    // earlier plan, which would clash with the new numbering. With 25 stops, 23 are numbered and 2
    // end up here.
    for (const { orderId } of omitted) {
      pickupOrders.update(orderId, {
        routeSequence: undefined,
        routeEtaClock: undefined,
        routeLegDistanceKm: undefined,
      });
    }
    return {
      optimized: true,
      totalDistanceKm: km,
      totalDurationMin: minutes,
      overviewPolyline: encodePolyline([depot, ...legs.map(({ stop }) => stop)]),
      fallback: true,
      omittedCount: omitted.length,
    };
  },

  reportOrderIssue({ orderId, reason, note }, caller) {
    const order = requireOwnOrder(orderId, caller);
    requireStatus(order, ['claimed'], NOT_COLLECTABLE);
    if (!ORDER_ISSUE_REASONS.includes(reason)) refuse('invalid-argument', 'Шалтгаанаа сонгоно уу.');
    // The note is optional: a missing or empty one passes.
    if (note && note.length > ORDER_ISSUE_NOTE_MAX_LENGTH)
      refuse('invalid-argument', 'Тайлбар хэт урт байна.');

    // The new report is added after the earlier ones, and the order stays in "claimed", so the
    // route still includes it.
    pickupOrders.update(orderId, {
      hasOpenIssue: true,
      issueReports: [...(order.issueReports ?? []), { reason, note, createdAt: now() }],
    });
    notify(order.claimedByCenterId ?? '', 'order_issue', {
      orderId,
      reason,
      note,
      requesterName: order.requesterName,
    });
  },
};
