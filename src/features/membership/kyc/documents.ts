import { kycDocLabel } from '@/domain/membership/kyc-doc-labels';
import type { KycDoc, KycDocType } from '@/domain/membership/records';

import type { BusinessRole } from '../business-role';

const slot = (kind: KycDocType, label = kycDocLabel(kind)) => ({ kind, label });

/** The documents that the form asks each role for. */
export const DOC_SLOTS: Record<BusinessRole, { kind: KycDocType; label: string }[]> = {
  org: [slot('business_registration')],
  center: [
    slot('business_registration'),
    slot('center_license'),
    slot('national_id', 'Эзэмшигчийн иргэний үнэмлэх'),
  ],
};

/** Whether a document of this kind is on file. One that staff rejected has to be uploaded anew. */
export const isOnFile = (docs: readonly KycDoc[], kind: string) =>
  docs.some(({ docType, status }) => docType === kind && status !== 'rejected');
