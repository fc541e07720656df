import { ago, mondayOf } from '../../engine/clock';
import { openBatch, settlementBatches } from '../../functions/staff/batches';

/** The past four weeks, latest first. This week's batch is left for staff to open. */
const STATUSES = ['pending', 'completed', 'partial', 'failed'];

export function seedBatches(): void {
  STATUSES.forEach((status, index) => {
    const { id } = openBatch(mondayOf(ago({ days: 7 * (index + 1) })), ago({ days: 7 * index }));
    settlementBatches.update(id, { status });
  });
}
