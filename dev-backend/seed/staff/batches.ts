import { mondayOf, now, spanMs } from '../../engine/clock';
import { openBatch, settlementBatches, soldLoads } from '../../functions/staff/batches';

/** For the latest past weeks that had sales. This week's batch is left for staff to open. */
const STATUSES = ['pending', 'completed', 'partial', 'failed'];

export function seedBatches(): void {
  const weeks = new Set(soldLoads().map(({ weekOf }) => weekOf));
  weeks.delete(mondayOf(now()));

  [...weeks]
    .sort()
    .reverse()
    .slice(0, STATUSES.length)
    .forEach((weekOf, index) => {
      const sunday = new Date(Date.parse(weekOf) + spanMs({ days: 6 }));
      settlementBatches.update(openBatch(weekOf, sunday).id, { status: STATUSES[index] });
    });
}
