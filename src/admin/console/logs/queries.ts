import { useMemo } from 'react';

import { settlementBatchRecord } from '@/admin/shared/batch-record';
import { disputeRecord } from '@/admin/shared/dispute-record';
import { useAuditLogs } from '@/admin/shared/use-audit-logs';
import type { RecordReader } from '@/core/backend/fields';
import type { QuerySpec } from '@/core/backend/query-spec';
import { fetchRows } from '@/core/backend/read-once';
import { useFetched } from '@/core/backend/use-fetched';
import { transactionRecord } from '@/domain/wallet/records';

import type { SourceLoad, SourceLoads } from './activity-list';
import {
  auditRow,
  batchRow,
  disputeRow,
  payoutRow,
  txnRow,
  type ActivityRow,
  type UntimedRow,
} from './activity-rows';
import { entryMs } from './log-time';
import { loggedPayoutRecord } from './records';

const ROWS_PER_SOURCE = 50;

const NOT_LOADED: SourceLoad = { rows: [], failed: false };
const FAILED: SourceLoad = { rows: [], failed: true };

/** Reads one kind's newest records. It never rejects, so that the other kinds still show. */
function loadSource<T>(
  from: QuerySpec['from'],
  timeField: string,
  record: RecordReader<T>,
  toRow: (record: T) => UntimedRow,
): Promise<SourceLoad> {
  const reader: RecordReader<ActivityRow> = {
    idField: 'key',
    read: (id, data) => ({
      ...toRow(record.read(id, data)),
      ms: entryMs(Reflect.get(data, timeField)),
    }),
  };
  return fetchRows(reader, { from, orderBy: [timeField, 'desc'], limit: ROWS_PER_SOURCE }).then(
    (rows) => ({ rows, failed: false }),
    () => FAILED,
  );
}

const loadTxns = () =>
  loadSource({ group: 'transactions' }, 'createdAt', transactionRecord, txnRow);
const loadSettlements = () =>
  loadSource(['settlementBatches'], 'createdAt', settlementBatchRecord, batchRow);
const loadPayouts = () =>
  loadSource(['payoutReports'], 'generatedAt', loggedPayoutRecord, payoutRow);
const loadDisputes = () => loadSource(['disputes'], 'createdAt', disputeRecord, disputeRow);

async function loadSources() {
  const [txn, settle, payout, dispute] = await Promise.all([
    loadTxns(),
    loadSettlements(),
    loadPayouts(),
    loadDisputes(),
  ]);
  return { txn, settle, payout, dispute };
}

/** The audit log, live, beside the four kinds that are read together and again on `refresh`. */
export function useActivitySources() {
  const { logs, loading: auditLoading, error: auditError } = useAuditLogs();
  const { data, loading: busy, error, refresh } = useFetched('activity', loadSources);

  const sources = useMemo((): SourceLoads => {
    const absent = error ? FAILED : NOT_LOADED;
    return {
      ...(data ?? { txn: absent, settle: absent, payout: absent, dispute: absent }),
      audit: { rows: logs.map(auditRow), failed: auditError !== null },
    };
  }, [data, error, logs, auditError]);

  return { sources, auditLoading, busy, refresh };
}
