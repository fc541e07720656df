import { isValidPhone } from '@/core/format/phone';
import type { UserProfile } from '@/core/identity/account';
import { useAuth } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { submitKyc } from '@/domain/membership/kyc-calls';
import { useMyKycDocs } from '@/domain/membership/queries';
import type { KycDocType } from '@/domain/membership/records';
import { REQUIRED_KYC_DOCS } from '@/domain/platform/constants';

import type { BusinessRole } from '../business-role';
import { refreshToken } from '../refresh-token';
import { isOnFile } from './documents';
import { prefilledDetails, toSubmission } from './kyc-details';
import { useKycUploads } from './use-kyc-uploads';

/** The verification form's state, prefilled once from the profile it starts with. */
export function useKycForm(role: BusinessRole, profile: UserProfile | null) {
  const { go } = useNav();
  const { user } = useAuth();
  const { docs, error: docsError } = useMyKycDocs();
  const details = useFields(prefilledDetails(profile));

  const sending = useAction(
    async () => {
      await submitKyc(toSubmission(details.values));
      await refreshToken(user);
      go('/pending', { replace: true });
    },
    'Илгээхэд алдаа гарлаа.',
    { hold: true, once: true },
  );
  const { uploading, pick } = useKycUploads(sending.setError);

  const complete = REQUIRED_KYC_DOCS[role].every((kind) => isOnFile(docs, kind));

  return {
    docs,
    docsError,
    uploading,
    details,
    busy: sending.busy,
    error: sending.error,
    // Once the form has left, a failed upload would go unseen.
    canSend: complete && uploading.length === 0,
    pick: (kind: KycDocType) => void pick(kind),
    send: () => {
      if (isValidPhone(details.values.phone)) void sending.run();
      else sending.setError('Утасны дугаар яг 8 оронтой байх ёстой.');
    },
  };
}

export type KycFormState = ReturnType<typeof useKycForm>;
