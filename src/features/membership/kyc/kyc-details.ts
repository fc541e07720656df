import { phoneToForm } from '@/core/format/phone';
import type { UserProfile } from '@/core/identity/account';
import type { KycSubmission } from '@/domain/membership/kyc-calls';
import { PROFESSION_OPTIONS } from '@/domain/platform/professions';

/** The choice that opens a field for a profession that is not listed. */
export const OTHER_PROFESSION = 'Бусад';

/** The texts of the form's fields. */
export type KycDetails = Required<KycSubmission>;

export function prefilledDetails(account: UserProfile | null): KycDetails {
  const { registrationNumber = '', profession = '', professionOther = '' } = account?.profile ?? {};
  const unlisted = profession !== '' && !PROFESSION_OPTIONS.includes(profession);
  return {
    phone: phoneToForm(account?.phone),
    registrationNumber,
    profession: unlisted ? OTHER_PROFESSION : profession,
    professionOther: unlisted ? profession : professionOther,
  };
}

/** What is sent: trimmed, and without the fields that were left empty. */
export function toSubmission(details: KycDetails): KycSubmission {
  const typed = details.profession === OTHER_PROFESSION;
  const profession = (typed ? details.professionOther.trim() : details.profession) || undefined;
  return {
    phone: details.phone,
    registrationNumber: details.registrationNumber.trim() || undefined,
    profession,
    professionOther: typed ? profession : undefined,
  };
}
