/*
 * Holds the seed's orders and walk-ins as plain data, with the types that shape them. Both story
 * types build on Outcome: a walk-in must have one, while an order may stop before any settlement.
 * The `satisfies` clauses check each row yet keep the literal keys, so code can refer to a story
 * by name. Who took part is given by short account handles, and times are relative to the present,
 * so the data doesn't age.
 */
import type { WasteCategory, WasteUnit } from '@/domain/orders/haul';
import type { TimeOfDay } from '@/domain/orders/windows';
import type { SettlementStatus } from '@/domain/settlement/status';

import type { PLACES } from '../places';

/**
 * Handles rather than uids: raiseSettlement passes them to `uidOf` and `accountOf`, so each must
 * also be a valid `Who`.
 */
type Producer = 'household' | 'household2' | 'org' | 'org2' | 'suspended';
/**
 * Resolved like the producers; the resulting uid also becomes part of the evidence picture keys.
 */
type Center = 'center' | 'center2';

/**
 * Read by position in intakeOf: ['tyre', 12, 'Жийп'] gives quantity 12 with that variant label.
 * The material is a plain string, so a mistyped id passes the type check. Quantities may be
 * fractions, such as 0.8 of copper.
 */
export type Line = [materialId: string, quantity: number, variantLabel?: string];

/** How a settlement went. */
export interface Outcome {
  /**
   * Picks the entry of ENDINGS to run. 'pending' is the one that leaves the settlement just as it
   * was raised.
   */
  settled: SettlementStatus;
  /** The producer's rating of the buying point. */
  stars?: number;
}

/**
 * A walk-in has no order behind it, so its settlement is raised in the 'dropoff' scope and
 * `settled` is required even when nothing has happened yet.
 */
export interface WalkInStory extends Outcome {
  /**
   * Stored as `userId` on a walk-in's settlement, but as `requesterId` when the settlement belongs
   * to an order.
   */
  by: Producer;
  center: Center;
  /**
   * Fractions are fine: 0.5 is thirty minutes, and 0 is the present.
   */
  hoursAgo: number;
  /**
   * Required, though an empty list still type-checks; intakeOf would then yield neither items nor
   * evidence pictures.
   */
  lines: Line[];
}

/** An order is open unless its story goes on: to a `center`, to being `settled`, or to another `end`. */
export interface OrderStory extends Partial<Outcome> {
  by: Producer;
  /**
   * When the order was asked for, apart from the day it is meant for: sell2Overdue was made 55
   * hours ago for day -1, which is yesterday.
   */
  hoursAgo: number;
  /** Days from today; by default the day on which it was asked for. */
  day?: number;
  /**
   * A list, so that a story can name several parts of the day, although the rows that set it name
   * one.
   */
  times?: TimeOfDay[];
  /** By default the requester's own address. */
  place?: keyof typeof PLACES;
  /**
   * Material to sell. Each row has either `lines` or `waste`, never both, but the type doesn't
   * enforce it. Rows with `settled` need `lines` and a `center`, since raiseSettlement takes both.
   */
  lines?: Line[];
  /**
   * Waste to haul away. The unit travels with the amount, so 300 'kg' and 2 'tn' can stand in the
   * same table. These rows use `end` rather than `settled`, because they have no material lines to
   * settle.
   */
  waste?: [category: WasteCategory, amount: number, unit: WasteUnit, description?: string];
  /**
   * Only a wish: orgOpen and org2OpenFar set it and still count as open, unlike rows with
   * `center`.
   */
  prefers?: Center;
  center?: Center;
  /**
   * Set only in rows that also have a `center`, which marks a step beyond a bare claim.
   */
  vehicle?: string;
  /**
   * How the order itself ended, as opposed to its settlement; no row sets both. 'completed' exists
   * on either side: sellCompleted gets there through `settled`, haulCompleted through `end`. The
   * payment and refund endings occur only in `waste` rows.
   */
  end?: 'completed' | 'expired' | 'cancelled' | 'pending_payment' | 'refund_pending' | 'refunded';
}

// A table reads best at one story a line.
// prettier-ignore
export const ORDER_STORIES = {
  orgOpen: { by: 'org', hoursAgo: 0.2, day: 1, lines: [['plastic', 40], ['cardboard', 120]], prefers: 'center' },
  org2Open: { by: 'org2', hoursAgo: 6, day: 2, times: ['afternoon'], lines: [['tyre', 12, 'Жийп'], ['metal', 260]] },
  org2OpenFar: { by: 'org2', hoursAgo: 43, day: 0, place: 'amgalan', lines: [['paper', 300]], prefers: 'center2' },
  sellOpen: { by: 'household', hoursAgo: 2, day: 1, lines: [['plastic', 8], ['glass', 15]] },
  sell2Open: { by: 'household2', hoursAgo: 20, day: 1, times: ['evening'], lines: [['aluminum', 3.5], ['battery', 1]] },
  haulOpen: { by: 'household', hoursAgo: 5, day: 1, waste: ['Том хэмжээтэй хог', 2, 'piece', 'Хуучин буйдан, хувцасны шүүгээ. 4 давхар, лифттэй.'] },
  haulUnpaid: { by: 'household', hoursAgo: 1, day: 2, waste: ['Цахим хог хаягдал', 25, 'kg'], end: 'pending_payment' },

  orgClaimed: { by: 'org', hoursAgo: 9, day: 0, lines: [['plastic', 35], ['paper', 80]], center: 'center' },
  org2Claimed: { by: 'org2', hoursAgo: 26, day: 0, times: ['afternoon'], lines: [['cardboard', 210], ['film', 30]], center: 'center' },
  sellClaimed: { by: 'household', hoursAgo: 3, day: 0, times: ['evening'], lines: [['paper', 22]], center: 'center' },
  sell2Overdue: { by: 'household2', hoursAgo: 55, day: -1, lines: [['metal', 45]], center: 'center' },
  orgScheduled: { by: 'org', hoursAgo: 4, day: 1, lines: [['glass', 150], ['aluminum', 12]], center: 'center', vehicle: 'porter' },
  org2OnRoute: { by: 'org2', hoursAgo: 30, day: 0, place: 'departmentStore', lines: [['cardboard', 340]], center: 'center', vehicle: 'porter' },
  haulOnRoute: { by: 'household', hoursAgo: 22, day: 0, waste: ['Барилгын хог', 300, 'kg', 'Засварын дараах уутласан хог.'], center: 'center', vehicle: 'porter' },
  sell2AtCenter2: { by: 'household2', hoursAgo: 8, day: 1, lines: [['plastic', 11]], center: 'center2' },

  orgAwaitingScan: { by: 'org', hoursAgo: 3, lines: [['plastic', 28], ['film', 14]], center: 'center', settled: 'pending' },
  org2InReview: { by: 'org2', hoursAgo: 5, lines: [['copper', 4.2]], center: 'center', settled: 'locked' },
  orgAwaitingPayment: { by: 'org', hoursAgo: 7, lines: [['metal', 95], ['tyre', 4, 'Суудлын машин']], center: 'center', settled: 'awaiting_center_payment' },
  org2Disputed: { by: 'org2', hoursAgo: 50, lines: [['paper', 180]], center: 'center', settled: 'disputed' },
  sell2CodeLapsed: { by: 'household2', hoursAgo: 12, lines: [['glass', 30]], center: 'center', settled: 'expired' },

  orgCompleted: { by: 'org', hoursAgo: 53, lines: [['plastic', 52.5], ['cardboard', 140], ['aluminum', 6]], center: 'center', settled: 'completed' },
  orgRated: { by: 'org', hoursAgo: 215, lines: [['paper', 160], ['glass', 90]], center: 'center', settled: 'completed', stars: 5 },
  orgAutoCredited: { by: 'org', hoursAgo: 410, lines: [['wood', 2]], center: 'center2', settled: 'auto_credited' },
  org2Completed: { by: 'org2', hoursAgo: 125, lines: [['metal', 310], ['battery', 2, 'Том']], center: 'center', settled: 'completed', stars: 4 },
  sellCompleted: { by: 'household', hoursAgo: 33, lines: [['plastic', 9.5], ['aluminum', 2]], center: 'center', settled: 'completed' },
  haulCompleted: { by: 'household', hoursAgo: 290, waste: ['Ахуйн хог', 1.5, 'm3'], center: 'center', end: 'completed' },
  orgHaulCompleted: { by: 'org', hoursAgo: 340, waste: ['Барилгын хог', 2, 'tn'], center: 'center2', end: 'completed' },

  orgExpired: { by: 'org', hoursAgo: 260, lines: [['film', 20]], end: 'expired' },
  orgCancelled: { by: 'org', hoursAgo: 150, lines: [['glass', 60]], center: 'center', end: 'cancelled' },
  sellCancelled: { by: 'household', hoursAgo: 190, lines: [['cardboard', 12]], end: 'cancelled' },
  orgCancelledByCenter: { by: 'org', hoursAgo: 480, lines: [['paper', 70]], center: 'center', settled: 'cancelled_by_center' },
  org2PaymentFailed: { by: 'org2', hoursAgo: 530, lines: [['plastic', 64]], center: 'center2', settled: 'payment_failed' },
  org2CancelledByDispute: { by: 'org2', hoursAgo: 620, lines: [['metal', 120]], center: 'center2', settled: 'cancelled_by_dispute' },
  haulExpired: { by: 'household', hoursAgo: 100, waste: ['Бусад', 40, 'kg'], end: 'expired' },
  haulRefundPending: { by: 'household2', hoursAgo: 75, waste: ['Ахуйн хог', 60, 'kg'], end: 'refund_pending' },
  haulRefunded: { by: 'household', hoursAgo: 600, waste: ['Том хэмжээтэй хог', 1, 'piece'], end: 'refunded' },
} satisfies Record<string, OrderStory>;

// One story a line, as above.
// prettier-ignore
export const WALK_IN_STORIES = {
  walkInAwaitingScan: { by: 'household2', center: 'center', hoursAgo: 0, lines: [['plastic', 4]], settled: 'pending' },
  walkInAwaitingPayment: { by: 'household2', center: 'center', hoursAgo: 1, lines: [['copper', 0.8], ['paper', 12]], settled: 'awaiting_center_payment' },
  walkInToday: { by: 'household', center: 'center', hoursAgo: 0.5, lines: [['glass', 18], ['plastic', 3.2]], settled: 'completed' },
  walkInRated: { by: 'household', center: 'center', hoursAgo: 170, lines: [['tyre', 2, 'Жийп']], settled: 'completed', stars: 5 },
  walkInAtCenter2: { by: 'household', center: 'center2', hoursAgo: 790, lines: [['cardboard', 14]], settled: 'completed', stars: 4 },
  walkIn2Completed: { by: 'household2', center: 'center', hoursAgo: 80, lines: [['aluminum', 1.4]], settled: 'completed' },
  walkInDisputed: { by: 'suspended', center: 'center2', hoursAgo: 77, lines: [['metal', 42.5], ['tyre', 2, 'Жийп']], settled: 'disputed' },
} satisfies Record<string, WalkInStory>;
