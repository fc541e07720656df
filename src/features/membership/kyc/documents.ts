import type { KycDoc, KycDocType } from '@/domain/membership/records';

import type { BusinessRole } from '../business-role';

export const DOC_LABELS: Record<KycDocType, string> = {
  business_registration: 'Улсын бүртгэлийн гэрчилгээ',
  org_charter: 'Эрх олгосон баримт',
  center_license: 'Байгаль орчны зөвшөөрөл',
  national_id: 'Иргэний үнэмлэх',
  other: 'Бусад баримт',
};

const slot = (kind: KycDocType, label = DOC_LABELS[kind]) => ({ kind, label });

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
