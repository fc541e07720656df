import { AdminListScreen, EmptyNote, figure, useMatches, useSearch } from '@/admin/kit';
import { accountName } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconShieldCheck } from '@/design-system';

import { applicantSearchTexts } from './applicant';
import { ApplicantRow } from './applicant-row';
import { useApplicants } from './queries';
import { RejectionDialog } from './rejection-dialog';
import { useDecisions } from './use-decisions';

/** The organisations and buying points that wait for their registration to be checked. */
export function KycQueue() {
  const t = useT();
  const list = useApplicants();
  const search = useSearch(t('Нэр, и-мэйл, төрөл, ID-аар хайх…'));
  const applicants = useMatches(list.rows, search, applicantSearchTexts);
  const { error, approve, isApproving, rejection } = useDecisions(list);
  const waiting = list.rows.length;

  return (
    <AdminListScreen
      title={t('Бүртгэл шалгах')}
      subtitle={`${figure(list, waiting)} ${t('өргөдөл хүлээгдэж байна', waiting)}`}
      search={search}
      header={<ErrorNote>{error}</ErrorNote>}
      read={list}
      rows={applicants}
      keyOf={({ uid }) => uid}
      renderRow={(applicant) => (
        <ApplicantRow
          applicant={applicant}
          busy={isApproving(applicant)}
          onApprove={approve}
          onReject={rejection.open}
        />
      )}
      empty={
        <EmptyNote icon={IconShieldCheck}>
          {t(waiting > 0 ? 'Хайлтад тохирох өргөдөл алга.' : 'Хүлээгдэж буй өргөдөл алга.')}
        </EmptyNote>
      }
    >
      <RejectionDialog
        dialog={rejection}
        body={(applicant) =>
          accountName(applicant) + t('-ийн өргөдлийг татгалзана. Шалтгааныг тэдэнд мэдэгдэнэ.')
        }
      />
    </AdminListScreen>
  );
}
