import { href } from '@/core/outside-text';

import type { SettlementRef, WalkinCitizen } from './calls';

const REVIEW_ROUTES = { org: '/org/orders/verify', user: '/user/verify' } as const;
const RATING_ROUTES = {
  org: '/org/orders/rate',
  user: '/user/rate',
  ctr: '/ctr/orders/rate',
} as const;

export type ProducerRole = keyof typeof REVIEW_ROUTES;
/** The role groups that take part in settlements. */
export type PartyRole = keyof typeof RATING_ROUTES;

export const WALKIN_LOOKUP_PATH = '/ctr/walkin/lookup';

/** The buying point's intake of a claimed order. */
export const pickupIntakeHref = (orderId: string): string =>
  href('/ctr/pickup/[orderId]/intake', { orderId });

/** The buying point's intake for a household that has walked in. */
export const walkinIntakeHref = ({ userUid, displayName, phone }: WalkinCitizen): string =>
  href('/ctr/walkin/intake', { userUid, name: displayName, phone });

/** The buying point's QR and payment screen of an order's settlement. */
export const pickupQrHref = (orderId: string | undefined, verifId: string): string =>
  href('/ctr/pickup/[orderId]/qr', { orderId, verifId });

/** The buying point's QR and payment screen of a walk-in. */
export const walkinQrHref = (dropoffId: string): string =>
  href('/ctr/walkin/qr/[dropoffId]', { dropoffId });

/** Where a producer confirms or disputes a settlement. */
export const reviewHref = (role: ProducerRole, { verifId, scope }: SettlementRef): string =>
  href(REVIEW_ROUTES[role], { verifId, scope });

/** Where one side of a settlement rates the other. */
export const ratingHref = (role: PartyRole, { verifId, scope }: SettlementRef): string =>
  href(RATING_ROUTES[role], { verifId, scope });
