import { Text } from 'react-native';

import { AdminBtn, AdminScreen, ButtonRow, figure, ReadGate, TEXT } from '@/admin/kit';
import { accountName, type Account } from '@/admin/shared/account-record';
import { combineReads } from '@/core/backend/live';
import { dotted, spaced } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorNote, IconFileText, IconShieldCheck, NoteBlock } from '@/design-system';

import { isCenter, isWaiting, kycStatusPill, typeLabel } from './applicant';
import { ApplicantCard } from './applicant-card';
import { ApproveButton } from './approve-button';
import { CenterDetailsCard } from './center-details-card';
import { KycDocCard } from './kyc-doc-card';
import type { KycApplication } from './queries';
import { RejectionDialog } from './rejection-dialog';
import { useDecisions } from './use-decisions';

interface KycReviewProps {
  applicant: Account;
  application: KycApplication;
}

/** An account's details beside its documents, and the decision while it waits for one. */
export function KycReview({ applicant, application: { account, docs, vehicles } }: KycReviewProps) {
  const t = useT();
  const { back } = useNav();
  const center = isCenter(applicant);
  const waiting = isWaiting(applicant);
  const evidence = combineReads(account, docs, ...(center ? [vehicles] : []));
  const { error, approve, isApproving, rejection } = useDecisions(
    { ...evidence, rows: [applicant] },
    { quiet: true, onDecided: () => back('/admin/kyc') },
  );

  return (
    <AdminScreen
      title={accountName(applicant)}
      subtitle={dotted(t(typeLabel(applicant)), t(kycStatusPill(applicant).label))}
    >
      <ErrorNote>{error}</ErrorNote>
      {waiting ? (
        <ButtonRow>
          <AdminBtn
            tone="red"
            disabled={!evidence.confirmed}
            onPress={() => rejection.open(applicant)}
          >
            {t('Татгалзах')}
          </AdminBtn>
          <ApproveButton
            busy={isApproving(applicant)}
            disabled={!evidence.confirmed}
            onPress={() => approve(applicant)}
          />
        </ButtonRow>
      ) : null}
      <ApplicantCard applicant={applicant} />
      {center ? (
        <CenterDetailsCard materialIds={applicant.profile.acceptedMaterials} vehicles={vehicles} />
      ) : null}
      <Documents docs={docs} />
      <PastRejections applicant={applicant} />
      {waiting ? (
        <NoteBlock icon={IconShieldCheck}>
          {t(
            'Баримт бичиг бүртгэлийн дугаартай тохирч байгаа эсэхийг шалгана уу. Батласнаар бүртгэл идэвхжинэ.',
          )}
        </NoteBlock>
      ) : null}
      <RejectionDialog
        dialog={rejection}
        body={() => t('Татгалзсан шалтгааныг бичнэ үү. Энэ нь өргөдөл гаргагчид мэдэгдэнэ.')}
      />
    </AdminScreen>
  );
}

function Documents({ docs }: Pick<KycApplication, 'docs'>) {
  const t = useT();

  return (
    <>
      <Text accessibilityRole="header" style={TEXT.heading}>
        {`${t('Ачаалсан баримт бичиг')} (${figure(docs, docs.rows.length)})`}
      </Text>
      <ReadGate read={docs}>
        {docs.rows.length > 0 ? (
          docs.rows.map((doc) => <KycDocCard key={doc.docId} doc={doc} />)
        ) : (
          <NoteBlock tone="amber" icon={IconFileText}>
            {t('Баримт бичиг ачаалаагүй байна.')}
          </NoteBlock>
        )}
      </ReadGate>
    </>
  );
}

function PastRejections({ applicant }: Pick<KycReviewProps, 'applicant'>) {
  const t = useT();
  const { kycRejectionCount: count, kycRejectionReason: reason } = applicant;
  if (count <= 0) return null;

  const history = `${t('Өмнө')} ${count} ${t('удаа татгалзсан.')}`;
  return <ErrorNote>{spaced(history, reason && `${t('Сүүлийн шалтгаан')}: ${reason}`)}</ErrorNote>;
}
