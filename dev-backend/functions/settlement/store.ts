import type { Dispute } from '@/admin/shared/dispute-record';
import type { SettlementRef } from '@/domain/settlement/calls';
import {
  SETTLEMENT_COLLECTION,
  settlementScopeOf,
  type Settlement,
  type SettlementScope,
} from '@/domain/settlement/records';
import type { SettlementStatus } from '@/domain/settlement/status';

import { collection, type Row, type Stored } from '../../engine/collection';
import { refuse } from '../../engine/refusal';

export type StoredSettlement = Stored<Settlement, 'verifId' | 'status'> & {
  status: SettlementStatus;
};

/** A settlement of either kind, together with what tells the kinds apart. */
export type ScopedSettlement = Row<StoredSettlement> & {
  scope: SettlementScope;
  producerId: string;
};

type Charge = SettlementRef & {
  centerId: string;
  amountMnt: number;
  status: 'pending' | 'completed' | 'cancelled' | 'expired';
  createdAt: Date;
  completedAt?: Date;
};

type Rating = SettlementRef & {
  raterUid: string;
  rateeUid: string;
  score: number;
  comment?: string;
  createdAt: Date;
};

type StoredDispute = Stored<Dispute, 'disputeId' | 'status' | 'evidence'> & {
  status: 'open' | 'resolved';
  centerId: string;
  evidence?: string[];
};

/** Keyed by the checkout on which the charge is paid. */
export const centerCharges = collection<Charge>('centerCharges');
export const ratings = collection<Rating>('ratings');
export const disputes = collection<StoredDispute>('disputes');

export function requireScope(scope: string): SettlementScope {
  return settlementScopeOf(scope) ?? refuse('invalid-argument', 'Тооцооны төрөл буруу байна.');
}

export function settlementsOf(scope: SettlementScope) {
  return collection<StoredSettlement>(SETTLEMENT_COLLECTION[requireScope(scope)]);
}

export function withScope(scope: SettlementScope, row: Row<StoredSettlement>): ScopedSettlement {
  return { ...row, scope, producerId: row.requesterId ?? row.userId ?? '' };
}

export function requireSettlement({ scope, verifId }: SettlementRef): ScopedSettlement {
  return withScope(scope, settlementsOf(scope).require(verifId, 'Тооцоо олдсонгүй.'));
}

export function updateSettlement(
  { scope, id }: ScopedSettlement,
  patch: Partial<StoredSettlement>,
): ScopedSettlement {
  return withScope(scope, settlementsOf(scope).update(id, patch));
}

/** Refuses an account that is none of these parties to a settlement. */
export function requireParty(uid: string, ...parties: string[]): void {
  if (!parties.includes(uid)) refuse('permission-denied', 'Энэ тооцоо танд хамааралгүй байна.');
}
