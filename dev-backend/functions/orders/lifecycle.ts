import { geohashForLocation } from 'geofire-common';

import { commaJoined } from '@/core/format/join';
import { distanceKm, isOnGlobe, pointOf, type LatLng } from '@/core/geo';
import type { Address } from '@/core/identity/account';
import type { OrderPlacement } from '@/domain/orders/calls';
import type { RouteAssignment } from '@/domain/orders/records';
import { isWindowOver, TIME_OF_DAY } from '@/domain/orders/windows';

import { dayFromToday, fromNow, now } from '../../engine/clock';
import type { Account } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { setting } from '../../engine/settings';
import { nameOf, notify, users } from '../../engine/users';
import { PLACES } from '../../seed/places';
import { centers } from '../centers';
import type { Order, StoredOrder } from './store';

/** A point this close to a saved or known address is taken to be that address. */
const SAME_PLACE_KM = 0.15;

export const NO_ROUTE: Record<keyof RouteAssignment, undefined> = {
  assignedVehicleId: undefined,
  assignedVehicleName: undefined,
  assignedVehiclePlate: undefined,
  assignedDriverName: undefined,
  assignedDriverPhone: undefined,
  plannedRouteDate: undefined,
  routeSequence: undefined,
  routeEtaClock: undefined,
  routeLegDistanceKm: undefined,
};

export const NO_CLAIM: Partial<StoredOrder> = {
  ...NO_ROUTE,
  claimedByCenterId: undefined,
  claimedAt: undefined,
  claimedByCenterName: undefined,
  claimedByCenterPhone: undefined,
  claimedByCenterRating: undefined,
  claimedByCenterLat: undefined,
  claimedByCenterLng: undefined,
  hasOpenIssue: undefined,
  issueReports: undefined,
};

export const activeCenters = () => users.where({ type: 'center', status: 'active' });

export const orderDeadline = () => fromNow({ hours: setting('pickupOrderExpiryHours') });

/** Yesterday passes too: a device west of Ulaanbaatar may still be in it. */
export function requireUpcomingDay(date: string): void {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(date) || date < dayFromToday(-1)) {
    refuse('invalid-argument', 'Өнгөрсөн өдөр сонгох боломжгүй.');
  }
}

/** Refuses an invalid location, and time windows that nobody could keep. */
export function checkPlacement({ location, preferredWindows = [] }: OrderPlacement): void {
  if (!isOnGlobe({ lat: location?.latitude, lng: location?.longitude })) {
    refuse('invalid-argument', 'Байршлаа сонгоно уу.');
  }
  preferredWindows.forEach(({ date }) => requireUpcomingDay(date));
  const known = preferredWindows.every(({ timeOfDay }) =>
    TIME_OF_DAY.some(({ id }) => id === timeOfDay),
  );
  if (!known || preferredWindows.every((window) => isWindowOver(window, now())))
    refuse('invalid-argument', 'Ачуулах цагаа сонгоно уу.');
}

function addressFields({ profile }: Account, point: LatLng) {
  const known: (Address | undefined)[] = [
    profile.address,
    profile.personalAddress,
    ...Object.values(PLACES),
  ];
  const saved = known.find((address) => {
    const savedPoint = pointOf(address);
    return savedPoint && distanceKm(savedPoint, point) <= SAME_PLACE_KM;
  });
  if (!saved) return { addressFormatted: `${point.lat.toFixed(5)}, ${point.lng.toFixed(5)}` };
  const { formatted, detail, aimag, district, khoroo, soum } = saved;
  return {
    // The driver reads this one line, so the building and flat go at the end of it.
    addressFormatted: commaJoined(formatted, detail),
    addressArea: { aimag, district, khoroo, soum },
  };
}

/** What every new order holds, whatever its kind. */
export function newOrderFields(
  requester: Account,
  { location, preferredWindows }: Omit<OrderPlacement, 'addressId'>,
) {
  const { latitude, longitude } = location;
  return {
    requesterId: requester.uid,
    requesterName: nameOf(requester),
    requesterPhone: requester.phone,
    requesterType: requester.type,
    requesterOrgType: requester.profile.orgType,
    location: { latitude, longitude },
    geohash: geohashForLocation([latitude, longitude]),
    ...addressFields(requester, { lat: latitude, lng: longitude }),
    preferredWindows,
    createdAt: now(),
  };
}

/** The fields that an order copies from the buying point that claims it. */
export function claimFields(center: Account) {
  return {
    claimedByCenterId: center.uid,
    claimedAt: now(),
    claimedByCenterName: nameOf(center),
    claimedByCenterPhone: center.phone,
    claimedByCenterRating: centers.get(center.uid)?.ratingAvg,
    claimedByCenterLat: center.profile.address?.lat,
    claimedByCenterLng: center.profile.address?.lng,
  };
}

/** Tells the buying points that may take an open order of it. */
export function announce(order: Order): void {
  const { id: orderId, orderKind: kind = 'pickup', requesterName, addressFormatted } = order;
  for (const center of activeCenters()) {
    if (order.releasedByCenterIds?.includes(center.id)) continue;
    notify(center.id, 'order_available', { orderId, kind, requesterName, addressFormatted });
  }
}
