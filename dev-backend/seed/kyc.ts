/*
 * Stores a file and a document record for each row of UPLOADS, the file first because the record
 * needs its address.
 */
import type { KycDoc, KycDocType } from '@/domain/membership/records';

import { ago } from '../engine/clock';
import { kycDocs } from '../functions/kyc';
import { ACCOUNTS, type AccountHandle } from './accounts';
import { storePicture } from './pictures';

/**
 * An account may have several rows for one type: 'center' has its licence rejected 155 days ago
 * and approved 152 days ago.
 */
const UPLOADS: [AccountHandle, KycDocType, KycDoc['status'], daysAgo: number][] = [
  ['org', 'business_registration', 'approved', 232],
  ['center', 'business_registration', 'approved', 155],
  ['center', 'center_license', 'rejected', 155],
  ['center', 'center_license', 'approved', 152],
  ['center', 'national_id', 'approved', 155],
  ['kycSubmitted', 'business_registration', 'pending', 1],
  ['kycRejected', 'business_registration', 'rejected', 2],
  ['kycRejected', 'national_id', 'approved', 2],
];

export function seedKyc(): void {
  UPLOADS.forEach(([handle, docType, status, days], index) => {
    const { uid } = ACCOUNTS[handle];
    // Numbered by row, so that both licence uploads are kept rather than one replacing the other.
    const id = `kyc-doc-${index + 1}`;
    const fileUrl = storePicture(`kyc/${uid}/${id}.svg`, { emoji: '📄', tone: 'blue' });
    kycDocs.set(id, { userUid: uid, docType, fileUrl, status, uploadedAt: ago({ days }) });
  });
}
