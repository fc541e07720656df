import { lookup } from '@/core/lookup';
import { DISPUTE_REASON_LABEL } from '@/domain/settlement/dispute-reasons';
import type { SettlementScope } from '@/domain/settlement/records';

const REASON_LABEL = { ...DISPUTE_REASON_LABEL, quantity_mismatch: 'Тоо хэмжээ зөрсөн' };

/** An unknown reason shows as its key. */
export const reasonLabel = (reason: string) => lookup(REASON_LABEL, reason) ?? reason;

/** The console's names for the two kinds, which differ from those on the members' screens. */
export const SCOPE_LABEL: Record<SettlementScope, string> = {
  verification: 'Тушаалт',
  dropoff: 'Ачилт',
};

/** How staff refer to a dispute. */
export const disputeNumber = (disputeId: string) => disputeId.slice(0, 6);

/** A party's name, else the start of its account id. */
export const partyName = (name: string, uid = '') => name || uid.slice(0, 8);
