import { useEffect, useRef } from 'react';

import { errorCode, errorMessage } from '@/core/backend/error-message';
import { failureMessage } from '@/core/backend/failure';
import type { LocalFile } from '@/core/device/local-file';
import { imageProblem, pickImage } from '@/core/device/pick-image';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { sharedState } from '@/core/shared-state';
import { useToast } from '@/design-system';
import { addKycDoc } from '@/domain/membership/add-kyc-doc';
import type { KycDocType } from '@/domain/membership/records';
import { KYC_MAX_FILE_BYTES } from '@/domain/platform/constants';

/** The uploads under way. One goes on when its form is left, and the next form waits for it as well. */
const uploads = sharedState<readonly { owner: string; kind: KycDocType }[]>([]);

/** Picks and uploads document images, several at a time. Problems go to the form's one error note. */
export function useKycUploads(setError: (message: string | null) => void) {
  const t = useT();
  const toast = useToast();
  const uid = useUid();
  const running = uploads.use((all) => all).filter(({ owner }) => owner === uid);
  const open = useRef(false);
  useEffect(() => {
    open.current = true;
    return () => void (open.current = false);
  }, []);

  async function upload(owner: string, kind: KycDocType, image: LocalFile) {
    const mark = { owner, kind };
    uploads.set([...uploads.get(), mark]);
    try {
      await addKycDoc(owner, kind, image);
    } finally {
      uploads.set(uploads.get().filter((other) => other !== mark));
    }
  }

  async function pick(kind: KycDocType) {
    if (!uid) return;
    setError(null);
    try {
      const image = await pickImage();
      if (!image) return;
      const problem = imageProblem(image, { maxBytes: KYC_MAX_FILE_BYTES });
      if (problem) setError(problem);
      else await upload(uid, kind, image);
    } catch (failure) {
      const code = errorCode(failure);
      // eslint-disable-next-line no-console -- Support needs this one in the error log: it blocks a sign-up.
      console.error('KYC upload failed', code, errorMessage(failure, ''));
      const message = `${t('Ачаалахад алдаа гарлаа')}${code && ` (${code})`}: ${t(failureMessage(failure))}`;
      // Whoever has left this form, or opened it anew, would send the next one without the picture.
      if (open.current) setError(message);
      else toast.error(message);
    }
  }

  return { uploading: running.map(({ kind }) => kind), pick };
}
