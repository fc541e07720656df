/*
 * Lists, for each account and for someone not signed in, the routes to open and the parameters
 * that fill them. The lists are functions because building one may read the running backend
 * through seededId and may write to it, as inReview and scannedPupil do. That has to happen inside
 * a test, once the seed is in place and before any record is harmed. Entries are visited in order,
 * except that a sweep takes the gated ones first, so an afterwards step can prepare only what
 * comes later.
 */
import { control } from '../../dev-backend/control';
import { openSession } from '../../dev-backend/functions/school/sessions';
import { ACCOUNTS, type AccountHandle } from '../../dev-backend/seed/accounts';
import { seededOrderId, seededSettlementId } from '../../dev-backend/seed/orders/ids';
import { BAGS } from '../support/shop';
import { consoleVisits } from './console-visits';
import { at, gated, plain, seededId, type Visit } from './visit';

/**
 * Everyone but 'visitor' is signed in under the handle; 'visitor' has no account and gets a first
 * run of the app instead.
 */
export type Visitor = AccountHandle | 'visitor';

/**
 * Takes the first order that the buyer has, and throws if there is none. The route group and the
 * buyer have to belong together: receipt('ctr', 'center') opens /ctr/receipt/[orderId] with an
 * order bought by the account 'center'.
 */
const receipt = (group: string, buyerUid: string) =>
  at(`/${group}/receipt/[orderId]`, { orderId: seededId('productOrders', { buyerUid }) });

/**
 * The story's name decides the scope, so the walkIn prefix is more than a label: 'walkInToday'
 * gives 'dropoff', 'orgCompleted' gives 'verification'. The id goes under verifId in both cases.
 */
const settlement = (story: Parameters<typeof seededSettlementId>[0]) => ({
  verifId: seededSettlementId(story),
  scope: story.startsWith('walkIn') ? 'dropoff' : 'verification',
});

/** A settlement whose code the producer has just scanned. */
function inReview(story: 'orgAwaitingScan') {
  // Written while the list is being built, so the record is already locked when the app first
  // opens, whatever the position of the visit in the list.
  control.patch(`verifications/${seededSettlementId(story)}`, { status: 'locked' });
  return settlement(story);
}

/** A pupil whom the collector has just scanned, in an open session. */
function scannedPupil() {
  const { uid, displayName, childCode } = ACCOUNTS.pupil;
  // The entries of a list are evaluated in order, so this runs before the collector's later entry
  // looks for a collectionSessions record of the same collector. The empty match asks for no
  // school in particular.
  openSession(ACCOUNTS.collector, seededId('schools', {}));
  return { childUid: uid, name: displayName, code: childCode };
}

/**
 * The shop stands before the cart, so that the cart opened next holds the bag added here. Where
 * the afterwards step is skipped, as in a harming pass, the cart is opened without it.
 */
const shop = (group: string): Visit[] => [
  {
    route: `/${group}/shop`,
    async afterwards(app, t) {
      await app.press(`${BAGS} — ${t('Үзэх')}`);
      await app.press(t('Сагсанд нэмэх'));
      // The button's disappearance marks the end of the step; moving on sooner could open the cart
      // before the bag is in it.
      await app.doesNotSee(t('Сагсанд нэмэх'));
    },
  },
  { route: `/${group}/shop-cart` },
];

const CENTER = { centerId: 'center' };

/**
 * Who opens each route, with which seeded records. Each function first adds what the seed lacks.
 */
export const VISITS: [Visitor, () => Visit[]][] = [
  [
    'household',
    () => [
      { route: '/', leadsTo: '/user' },
      { route: '/payment/return', params: { next: '/user/wallet' }, leadsTo: '/user/wallet' },
      ...plain('/user', '/user/center', '/user/wallet', '/user/history', '/user/profile'),
      ...plain('/user/sell-requests', '/user/haul-requests', '/user/points', '/user/rates'),
      ...shop('user'),
      ...plain('/user/orders'),
      ...['/user/sell', '/user/haul', '/user/scan'].map((route) => gated(route)),
      at('/user/center/[centerId]', CENTER),
      at('/user/verify', settlement('walkInToday')),
      at('/user/rate', settlement('walkInToday')),
      receipt('user', 'household'),
      ...plain('/profile', '/profile/address', '/profile/notifications', '/profile/qr'),
      ...plain('/profile/banks', '/profile/payouts', '/profile/subscription', '/profile/feedback'),
      at('/profile/payout/[reportId]', {
        reportId: seededId('payoutReports', { userUid: 'household' }),
      }),
      ...plain('/news', '/courses', '/bookings', '/videos', '/devices'),
      at('/news/[articleId]', { articleId: 'schools' }),
      at('/courses/[courseId]', { courseId: 'upcycling' }),
    ],
  ],

  [
    'org',
    () => [
      ...plain('/org', '/org/orders', '/org/orders/scan', '/org/centers', '/org/wallet'),
      ...plain('/org/courses', '/org/profile', '/org/haul-requests', '/org/history', '/org/points'),
      ...plain('/org/rates', '/org/shop-orders'),
      ...shop('org'),
      gated('/org/create'),
      gated('/org/haul'),
      at('/org/orders/[orderId]', { orderId: seededOrderId('orgScheduled') }),
      at('/org/orders/verify', inReview('orgAwaitingScan')),
      at('/org/orders/rate', settlement('orgCompleted')),
      at('/org/centers/[centerId]', CENTER),
      receipt('org', 'org'),
      ...plain('/profile/contract', '/profile/kyc', '/profile/subscription', '/welcome'),
      ...['plan', 'payment'].map((step) => at('/join/[step]', { step: `org-${step}` })),
    ],
  ],

  [
    'center',
    () => [
      ...plain('/ctr', '/ctr/active', '/ctr/discover', '/ctr/wallet', '/ctr/route', '/ctr/buylist'),
      ...plain('/ctr/performance', '/ctr/walkin/scan', '/ctr/history', '/ctr/points'),
      ...plain('/ctr/profile', '/ctr/rates', '/ctr/orders'),
      ...shop('ctr'),
      gated('/ctr/discover/claim/[orderId]', { orderId: seededOrderId('orgOpen') }),
      gated('/ctr/walkin/lookup'),
      gated('/ctr/walkin/intake', {
        userUid: 'household',
        name: 'Батын Сарнай',
        phone: '99112233',
      }),
      at('/ctr/pickup/[orderId]/intake', { orderId: seededOrderId('orgClaimed') }),
      at('/ctr/pickup/[orderId]/qr', {
        orderId: seededOrderId('orgAwaitingPayment'),
        verifId: seededSettlementId('orgAwaitingPayment'),
      }),
      at('/ctr/walkin/qr/[dropoffId]', { dropoffId: seededSettlementId('walkInAwaitingScan') }),
      at('/ctr/orders/rate', settlement('walkInToday')),
      receipt('ctr', 'center'),
      ...plain('/profile/vehicles'),
    ],
  ],

  [
    'pupil',
    () => [
      ...plain('/child', '/child/centers', '/child/points', '/child/history', '/child/items'),
      ...plain('/child/prepare', '/child/qr', '/child/rates'),
      ...shop('child'),
      ...plain('/child/orders'),
      at('/child/centers/[centerId]', CENTER),
      receipt('child', 'pupil'),
    ],
  ],

  [
    'collector',
    () => [
      ...plain('/collector', '/collector/records', '/collector/report', '/collector/schools'),
      ...plain('/collector/scan'),
      at('/collector/record', scannedPupil()),
      at('/collector/session/[sessionId]', {
        sessionId: seededId('collectionSessions', { collectorUid: 'collector' }),
      }),
    ],
  ],

  [
    'visitor',
    () => [
      ...plain('/intro', '/login', '/forgot-password', '/signup'),
      ...plain('/signup/regular', '/signup/org', '/signup/center', '/signup/child'),
      ...plain('/about', '/help', '/policy', '/volunteer', '/access-restricted'),
    ],
  ],

  ['admin', consoleVisits],

  ['pendingWithAddress', () => plain('/address', '/kyc', '/plan')],
  ['kycSubmitted', () => plain('/pending')],
  ['suspended', () => [{ route: '/suspended', withoutProfile: '/user' }]],
];
