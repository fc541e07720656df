import { NoRecordScreen } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { KycReview } from './kyc-review';
import { useApplication } from './queries';

/** The review of one account's registration, or why there is none to review. */
export function KycDetail({ uid }: { uid: string | undefined }) {
  const t = useT();
  const application = useApplication(uid);
  const { data: applicant, ...read } = application.account;
  if (applicant) return <KycReview applicant={applicant} application={application} />;

  return (
    <NoRecordScreen
      id={uid}
      read={read}
      title={t('Бүртгэл шалгах')}
      noneChosen={t('Өргөдөл сонгогдоогүй байна.')}
      notFound={t('Хэрэглэгч олдсонгүй.')}
      listPath="/admin/kyc"
    />
  );
}
