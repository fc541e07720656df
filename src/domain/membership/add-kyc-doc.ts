import { collection, doc, serverTimestamp, setDoc } from 'firebase/firestore';

import { db } from '@/core/backend/firebase';
import type { LocalFile } from '@/core/device/local-file';
import { uploadToR2 } from '@/core/uploads/object-storage';

import type { KycDocType } from './records';

/** Uploads the image of a document and records it for staff to review. */
export async function addKycDoc(userUid: string, docType: KycDocType, image: LocalFile) {
  const { key } = await uploadToR2(image, 'kyc', { label: docType });
  const ref = doc(collection(db, 'kycDocs'));
  await setDoc(ref, {
    docId: ref.id,
    userUid,
    docType,
    fileUrl: key,
    status: 'pending',
    uploadedAt: serverTimestamp(),
  });
}
