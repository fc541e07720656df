import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';

import type { KycDoc, KycDocType } from './records';

const KYC_DOC_LABEL: Record<KycDocType, string> = {
  business_registration: 'Улсын бүртгэлийн гэрчилгээ',
  org_charter: 'Эрх олгосон баримт',
  center_license: 'Байгаль орчны зөвшөөрөл',
  national_id: 'Иргэний үнэмлэх',
  other: 'Бусад баримт',
};

/** In Mongolian; the raw key for a kind without a label. */
export const kycDocLabel = (docType: string) => lookup(KYC_DOC_LABEL, docType) ?? docType;

/** The pill of a document's review. The labels are untranslated. */
export const KYC_DOC_STATUS: Record<KycDoc['status'], { label: string; tone: PillTone }> = {
  pending: { label: 'Хүлээгдэж', tone: 'amber' },
  approved: { label: 'Батлагдсан', tone: 'green' },
  rejected: { label: 'Татгалзсан', tone: 'red' },
};
