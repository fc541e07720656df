import { useLiveQuery } from '@/core/backend/live';

import { auditEntryRecord } from './audit-entry';

/** The newest hundred staff operations, live. A failure keeps the entries received before it. */
export function useAuditLogs() {
  const { rows: logs, ...status } = useLiveQuery(
    auditEntryRecord,
    { from: ['adminAuditLogs'], orderBy: ['createdAt', 'desc'], limit: 100 },
    { keepOnError: true },
  );
  return { logs, ...status };
}
