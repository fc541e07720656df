import { AIMAGS, CAPITAL, districtName } from '@/domain/platform/geography';
import type * as calls from '@/domain/school/calls';

import { now } from '../../engine/clock';
import type { Account, Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { schools, sessions, STAFF } from './store';

/** The school of that name and place, which is added when it is new. */
export function schoolNamed({ name, aimagKey, district, khoroo }: calls.NewSchool) {
  const aimag = AIMAGS.find(({ key }) => key === aimagKey);
  if (!aimag || !name.trim()) refuse('invalid-argument', 'Сургуулийн мэдээлэл дутуу байна.');

  const identity = { nameLower: name.toLowerCase(), aimagKey, districtKey: district };
  return (
    schools.find(identity) ??
    schools.add({
      ...identity,
      name,
      aimagName: aimag.name,
      districtName: aimagKey === CAPITAL.key ? districtName(district) : district,
      khoroo,
      sessionCount: 0,
      handinCount: 0,
      totalAmountMnt: 0,
    })
  );
}

export function openSession(
  collector: Pick<Account, 'uid' | 'displayName'>,
  schoolId: string,
  startedAt = now(),
) {
  const school = schools.require(schoolId, 'Сургууль олдсонгүй.');
  schools.update(schoolId, { sessionCount: school.sessionCount + 1 });
  return sessions.add({
    collectorUid: collector.uid,
    collectorName: collector.displayName ?? '',
    status: 'open',
    schoolId,
    schoolName: school.name,
    aimagName: school.aimagName,
    districtKey: school.districtKey,
    districtName: school.districtName,
    khoroo: school.khoroo,
    startedAt,
    childCount: 0,
    handinCount: 0,
    totalAmountMnt: 0,
    totalPoints: 0,
    itemTotals: {},
  });
}

/** A session that the caller may work in: a collector's own, or any for an administrator. */
export function sessionOf(caller: Account, sessionId: string) {
  const session = sessions.require(sessionId, 'Ажил олдсонгүй.');
  if (session.collectorUid !== caller.uid && caller.type !== 'admin') {
    refuse('permission-denied', 'Энэ ажил өөр бүртгэгчийнх байна.');
  }
  return session;
}

export const sessionFunctions = {
  startCollectionSession(request, caller) {
    const collector = caller.require(...STAFF);
    if (sessions.find({ collectorUid: collector.uid, status: 'open' })) {
      refuse('failed-precondition', 'Танд дуусгаагүй ажил байна.');
    }
    openSession(
      collector,
      'schoolId' in request ? request.schoolId : schoolNamed(request.school).id,
    );
  },

  closeCollectionSession({ sessionId }, caller) {
    const { status } = sessionOf(caller.require(...STAFF), sessionId);
    if (status === 'open') sessions.update(sessionId, { status: 'closed', endedAt: now() });
  },
} satisfies Partial<Handlers<typeof calls>>;
