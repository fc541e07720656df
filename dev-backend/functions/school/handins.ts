import { sumBy } from '@/core/format/numbers';
import type * as calls from '@/domain/school/calls';
import type { HandinLine } from '@/domain/school/records';
import { isVoidReason } from '@/domain/school/void-reason';

import { now } from '../../engine/clock';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify, users } from '../../engine/users';
import { addToTotals, awardPoints, bookPoints, walletOf } from '../../ledger';
import { paidLine, requireLines } from './pricing';
import { sessionOf } from './sessions';
import { childHandins, handinRequests, schools, sessions, STAFF, type StoredHandin } from './store';

/** Brings the session, its school and the pupil's wallet in step with a hand-in made or voided. */
function retally({ sessionId, childUid, totalAmountMnt }: StoredHandin, sign: 1 | -1) {
  const standing = childHandins.where({ sessionId, status: 'recorded' });
  const itemTotals: Record<string, HandinLine> = {};
  for (const { itemId, ...line } of standing.flatMap((handin) => handin.lines)) {
    const { qty = 0, amountMnt = 0 } = itemTotals[itemId] ?? {};
    itemTotals[itemId] = { ...line, qty: qty + line.qty, amountMnt: amountMnt + line.amountMnt };
  }
  const { schoolId } = sessions.update(sessionId, {
    childCount: new Set(standing.map((handin) => handin.childUid)).size,
    handinCount: standing.length,
    totalAmountMnt: sumBy(standing, (handin) => handin.totalAmountMnt),
    totalPoints: sumBy(standing, (handin) => handin.points),
    itemTotals,
  });
  schools.update(schoolId, (school) => ({
    handinCount: school.handinCount + sign,
    totalAmountMnt: school.totalAmountMnt + sign * totalAmountMnt,
  }));
  addToTotals(childUid, { handinCount: sign, handinCashTotalMnt: sign * totalAmountMnt });
}

export function bookHandin(
  { sessionId, childUid, lines, note, clientRef }: Parameters<typeof calls.recordChildHandin>[0],
  recordedByName = '',
  createdAt = now(),
) {
  const { schoolName, aimagName, districtName, khoroo } = sessions.require(sessionId);
  const pupil = users.get(childUid);
  if (pupil?.type !== 'child') refuse('not-found', 'Сурагч олдсонгүй.');

  const paid = requireLines(lines).map(paidLine);
  const amountMnt = sumBy(paid, (line) => line.amountMnt);
  const handin = childHandins.add({
    childUid,
    childName: pupil.displayName ?? '',
    childCode: pupil.childCode ?? '',
    sessionId,
    schoolName,
    aimagName,
    districtName,
    khoroo,
    lines: paid,
    totalAmountMnt: amountMnt,
    points: awardPoints(childUid, { type: 'earn_sale', amountMnt, reason: schoolName, createdAt }),
    status: 'recorded',
    note,
    recordedByName,
    clientRef,
    createdAt,
  });
  retally(handin, 1);
  return handin;
}

export function voidHandin(handinId: string, voidReason: string, createdAt = now()): void {
  const handin = childHandins.update(handinId, { status: 'voided', voidReason });
  // Points that the pupil has spent since cannot be taken back.
  const points = -Math.min(handin.points, walletOf(handin.childUid).pointsBalance);
  bookPoints(handin.childUid, { type: 'admin_adjust', points, reason: voidReason, createdAt });
  retally(handin, -1);
}

function requireStanding({ status }: StoredHandin): void {
  if (status !== 'voided') return;
  refuse('failed-precondition', 'Энэ тушаалт аль хэдийн хүчингүй болсон байна.');
}

export const handinFunctions = {
  recordChildHandin(request, caller) {
    const collector = caller.require(...STAFF);
    const { sessionId, childUid, requestId, clientRef } = request;
    const session = sessionOf(collector, sessionId);
    if (!clientRef) refuse('invalid-argument', 'Бүртгэлийн дугаар дутуу байна.');

    const earlier = childHandins.find({ clientRef });
    if (earlier) {
      requireStanding(earlier);
      return { totalAmountMnt: earlier.totalAmountMnt, points: earlier.points };
    }
    if (session.status !== 'open') refuse('failed-precondition', 'Энэ ажил хаагдсан байна.');

    const { totalAmountMnt, points, schoolName } = bookHandin(request, collector.displayName);
    if (requestId && handinRequests.get(childUid)?.requestId === requestId) {
      handinRequests.delete(childUid);
    }
    notify(childUid, 'child_handin_recorded', { schoolName, amountMnt: totalAmountMnt, points });
    return { totalAmountMnt, points };
  },

  voidChildHandin({ handinId, reason }, caller) {
    const collector = caller.require(...STAFF);
    const handin = childHandins.require(handinId, 'Тушаалт олдсонгүй.');
    sessionOf(collector, handin.sessionId);
    if (!isVoidReason(reason)) refuse('invalid-argument', 'Шалтгаанаа бичнэ үү.');
    requireStanding(handin);
    voidHandin(handinId, reason);
    notify(handin.childUid, 'child_handin_voided', { reason });
  },
} satisfies Partial<Handlers<typeof calls>>;
