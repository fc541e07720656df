import { fetchRows } from '@/core/backend/read-once';
import { useFetched } from '@/core/backend/use-fetched';
import { useUid } from '@/core/identity/use-auth';
import {
  SETTLEMENT_COLLECTION,
  settlementRecord,
  type SettlementScope,
} from '@/domain/settlement/records';

import {
  figuresSince,
  NO_FIGURES,
  periodStart,
  type PerformanceFigures,
  type Period,
} from './figures';
import { centerChargeRecord, ratingRecord } from './records';

/** Reads the whole history with equality filters, which need no index, and cuts it here. */
async function fetchFigures(uid: string, period: Period): Promise<PerformanceFigures> {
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

/** The signed-in buying point's figures, read once for each period; all zero until they are in. */
export function useCenterWeeklySummary(period: Period) {
  const uid = useUid();
  const { data = NO_FIGURES, ...status } = useFetched(uid ? `${uid}#${period}` : null, async () =>
    uid ? fetchFigures(uid, period) : NO_FIGURES,
  );
  return { figures: data, ...status };
}
