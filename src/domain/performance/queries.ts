import { fetchRows } from '@/core/backend/read-once';
import { StreamPool, useStream, type Source } from '@/core/backend/stream';
import { useUid } from '@/core/identity/use-auth';
import {
  SETTLEMENT_COLLECTION,
  settlementRecord,
  type SettlementScope,
} from '@/domain/settlement/records';

import { figuresSince, NO_FIGURES, periodStart, type Figures, type Period } from './figures';
import { centerChargeRecord, ratingRecord } from './records';

/** Reads the whole history with equality filters, which need no index, and cuts it here. */
async function fetchFigures(uid: string, period: Period): Promise<Figures> {
  const start = periodStart(period, Date.now());
  const completed = (scope: SettlementScope) =>
    fetchRows(settlementRecord, {
      from: [SETTLEMENT_COLLECTION[scope]],
      where: [
        ['centerId', '==', uid],
        ['status', '==', 'completed'],
      ],
    });

  const [pickups, walkIns, charges, ratings] = await Promise.all([
    completed('verification'),
    completed('dropoff'),
    fetchRows(centerChargeRecord, { from: ['centerCharges'], where: [['centerId', '==', uid]] }),
    fetchRows(ratingRecord, { from: ['ratings'], where: [['rateeUid', '==', uid]] }),
  ]);
  return figuresSince(start, { settlements: [...pickups, ...walkIns], charges, ratings });
}

const figuresSource = (uid: string, period: Period): Source<Figures> => ({
  key: `${uid}#${period}`,
  open(sink) {
    fetchFigures(uid, period).then(sink.answer, sink.fail);
    return () => {};
  },
});

const pool = new StreamPool<Figures>();

/** The signed-in buying point's figures, read once for each period; all zero until they are in. */
export function useCenterWeeklySummary(period: Period) {
  const uid = useUid();
  const { value = NO_FIGURES, ...status } = useStream(
    pool,
    uid ? figuresSource(uid, period) : null,
  );
  return { figures: value, ...status };
}
