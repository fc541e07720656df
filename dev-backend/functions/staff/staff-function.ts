import type { AuditAction, AuditEntry } from '@/admin/shared/audit-entry';

import { now } from '../../engine/clock';
import { collection, type Stored } from '../../engine/collection';
import type { Account, Caller } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { nameOf } from '../../engine/users';
import type { Fields } from '../../engine/values';

type StoredEntry = Stored<AuditEntry, 'auditId' | 'meta'> & { meta?: Fields };
type AuditDetails = Pick<StoredEntry, 'summary' | 'targetType' | 'targetId' | 'meta'>;

/** Operations that the console has no label for. They describe themselves with a `summary`. */
type UnlabelledAction = 'points.adjust' | 'subscription.set';

export const auditLogs = collection<StoredEntry>('adminAuditLogs');

export interface Staff {
  admin: Account;
  /** Adds to this call's audit entry, such as the record that it acted on. */
  describe(details: AuditDetails): void;
}

/**
 * A server function that only staff may call. Given an `action`, each call that succeeds leaves one
 * entry in the audit log.
 */
export function staffFunction<Args, Result>(
  run: (args: Args, staff: Staff) => Result,
  action?: AuditAction | UnlabelledAction,
): (args: Args, caller: Caller) => Result {
  return (args, caller) => {
    const admin = caller.require('admin');
    const details: AuditDetails = {};
    const result = run(args, { admin, describe: (more) => Object.assign(details, more) });
    if (action) auditLogs.add({ ...details, action, adminName: nameOf(admin), createdAt: now() });
    return result;
  };
}

export function requireReason(reason: string): void {
  if (!reason.trim()) refuse('invalid-argument', 'Шалтгаан бичнэ үү.');
}
