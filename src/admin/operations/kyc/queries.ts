import { accountRecord } from '@/admin/shared/account-record';
import { useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { isDocumentId } from '@/core/outside-text';
import { vehicleRecord } from '@/domain/fleet/records';
import { kycDocRecord } from '@/domain/membership/records';

/** Every account that waits for a decision. */
export const useApplicants = () =>
  useLiveQuery(accountRecord, { from: ['users'], where: [['kycStatus', '==', 'submitted']] });

/** One account with its documents and vehicles, each a read of its own. */
export function useApplication(uid: string | undefined) {
  const id = isDocumentId(uid) ? uid : undefined;

  return {
    account: useLiveDoc(accountRecord, ['users', id]),
    docs: useLiveQuery(kycDocRecord, { from: ['kycDocs'], where: [['userUid', '==', id]] }),
    vehicles: useLiveQuery(vehicleRecord, { from: ['users', id, 'vehicles'] }),
  };
}

export type KycApplication = ReturnType<typeof useApplication>;
