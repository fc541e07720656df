import type { SearchTexts } from '@/admin/kit';
import { userTypeLabel } from '@/admin/shared/account-labels';
import type { Account } from '@/admin/shared/account-record';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import { districtName } from '@/domain/platform/geography';

export const isCenter = ({ type }: Account) => type === 'center';

export const isWaiting = ({ kycStatus }: Account) => kycStatus === 'submitted';

export const applicantTone = (account: Account) => (isCenter(account) ? 'green' : 'coral');

/** In Mongolian. Only businesses apply, so any other type shows as its key. */
export const typeLabel = ({ type }: Account) =>
  type === 'org' || type === 'center' ? userTypeLabel(type) : type || '—';

const KYC_STATUS_PILL: Record<string, { label: string; tone: PillTone }> = {
  approved: { label: 'Батлагдсан', tone: 'green' },
  rejected: { label: 'Татгалзсан', tone: 'red' },
  submitted: { label: 'Хүлээгдэж буй', tone: 'amber' },
};

export const kycStatusPill = ({ kycStatus }: Account) =>
  lookup(KYC_STATUS_PILL, kycStatus) ?? ({ label: 'Илгээгээгүй', tone: 'blue' } as const);

export const applicantSearchTexts: SearchTexts<Account> = (account) => [
  account.displayName,
  account.email,
  account.type,
  typeLabel(account),
  account.uid,
];

/** The registration details that staff check the documents against, translated. */
export function applicantFacts(t: Translate, account: Account) {
  const { email, phone, profile, kycRejectionCount: rejections } = account;
  const facts: { label: string; value: string }[] = [];
  const add = (label: string, value: string) => facts.push({ label, value });

  add(t('Төрөл'), t(typeLabel(account)));
  if (profile.orgName) add(t('Байгууллагын нэр'), profile.orgName);
  if (profile.orgType) add(t('Байгууллагын төрөл'), t(profile.orgType === 'soh' ? 'СӨХ' : 'ААН'));
  if (profile.centerName) add(t('Цэгийн нэр'), profile.centerName);
  if (profile.registrationNumber) add(t('Улсын бүртгэл'), profile.registrationNumber);
  add(t('И-мэйл'), email || '—');
  if (phone) add(t('Утас'), phone);
  if (isCenter(account)) {
    if (profile.address?.district) add(t('Дүүрэг'), districtName(profile.address.district));
    add(t('Чөлөөт хүлээн авалт'), t(profile.acceptsWalkIns ? 'Тийм' : 'Үгүй'));
    if (profile.openHours) add(t('Ажиллах өдөр, цаг'), profile.openHours);
  }
  if (rejections > 0) add(t('Татгалзсан тоо'), `${rejections} ${t('удаа', rejections)}`);
  return facts;
}
