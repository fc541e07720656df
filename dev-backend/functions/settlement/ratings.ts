import { now } from '../../engine/clock';
import { refuse } from '../../engine/refusal';
import { centers } from '../centers';
import { ratings, type ScopedSettlement } from './store';

export function requireScore(score: number): void {
  if (!Number.isInteger(score) || score < 1 || score > 5)
    refuse('invalid-argument', 'Үнэлгээ 1-ээс 5 хооронд байх ёстой.');
}

/** Stores one side's rating of the other. Each side rates a settlement once. */
export function rate(
  settlement: ScopedSettlement,
  raterUid: string,
  score: number,
  comment?: string,
): void {
  const { id: verifId, scope, centerId, producerId } = settlement;
  requireScore(score);
  if (ratings.find({ scope, verifId, raterUid }))
    refuse('already-exists', 'Та энэ тооцоонд үнэлгээ өгсөн байна.');
  const rateeUid = raterUid === centerId ? producerId : centerId;
  ratings.add({ scope, verifId, raterUid, rateeUid, score, comment, createdAt: now() });

  if (!centers.get(rateeUid)) return;
  centers.update(rateeUid, ({ ratingAvg, ratingCount }) => ({
    ratingAvg: (ratingAvg * ratingCount + score) / (ratingCount + 1),
    ratingCount: ratingCount + 1,
  }));
}
