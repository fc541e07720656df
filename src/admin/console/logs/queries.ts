import { useMemo, useState } from 'react';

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

const NONE: SourceLoad = { rows: [], failed: false };

/** Fetches one source's newest records. */
function loadSource<T>(
  from: QuerySpec['from'],
  timeField: string,
  record: RecordReader<T>,
  toRow: (record: T) => UntimedRow,
): Promise<ActivityRow[]> {
  const reader: RecordReader<ActivityRow> = {
    idField: 'key',
    read: (id, data) => ({
      ...toRow(record.read(id, data)),
      ms: entryMs(Reflect.get(data, timeField)),
    }),
  };
  return fetchRows(reader, { from, orderBy: [timeField, 'desc'], limit: ROWS_PER_SOURCE });
}

const loadTxns = () =>
  loadSource({ group: 'transactions' }, 'createdAt', transactionRecord, txnRow);
const loadSettlements = () =>
  loadSource(['settlementBatches'], 'createdAt', settlementBatchRecord, batchRow);
const loadPayouts = () =>
  loadSource(['payoutReports'], 'generatedAt', loggedPayoutRecord, payoutRow);
const loadDisputes = () => loadSource(['disputes'], 'createdAt', disputeRecord, disputeRow);

/** A finished load without `rows` was refused or timed out. */
const sourceLoad = (rows: ActivityRow[] | undefined): SourceLoad => ({
  rows: rows ?? [],
  failed: rows === undefined,
});

/** The four sources that are fetched once. Each can fail alone, but their rows update together. */
function useOneShotSources() {
  const txn = useFetched('txn', loadTxns);
  const settle = useFetched('settle', loadSettlements);
  const payout = useFetched('payout', loadPayouts);
  const dispute = useFetched('dispute', loadDisputes);
  const reads = [txn, settle, payout, dispute];
  const busy = reads.some((read) => read.loading);

  const latest = useMemo(
    () => ({
      txn: sourceLoad(txn.data),
      settle: sourceLoad(settle.data),
      payout: sourceLoad(payout.data),
      dispute: sourceLoad(dispute.data),
    }),
    [txn.data, settle.data, payout.data, dispute.data],
  );
  const [loads, setLoads] = useState({ txn: NONE, settle: NONE, payout: NONE, dispute: NONE });
  if (!busy && loads !== latest) setLoads(latest);

  return { loads, busy, refresh: () => reads.forEach((read) => read.refresh()) };
}

/** The live audit log, and the sources that are fetched again on `refresh`. */
export function useActivitySources() {
  const { logs, loading: auditLoading, error } = useAuditLogs();
  const { loads, busy, refresh } = useOneShotSources();

  const sources = useMemo(
    (): SourceLoads => ({ ...loads, audit: { rows: logs.map(auditRow), failed: error !== null } }),
    [loads, logs, error],
  );

  return { sources, auditLoading, busy, refresh };
}
