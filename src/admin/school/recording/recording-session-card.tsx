import { ACard, AdminBtn } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import type { CollectionSession } from '@/domain/school/records';
import { useCloseSession } from '@/widgets/school/use-close-session';

import { SummaryLine } from '../summary-line';

/** The open session's running totals, and the button that closes it at once. */
export function RecordingSessionCard({ session }: { session: CollectionSession }) {
  const t = useT();
  const { sessionId, schoolName, childCount, handinCount, totalAmountMnt } = session;
  const closing = useCloseSession(sessionId, 'Алдаа гарлаа.');
  const totals = dotted(
    `${childCount} ${t('сурагч', childCount)}`,
    `${handinCount} ${t('тушаалт', handinCount)}`,
    fmtMntTight(totalAmountMnt),
  );

  return (
    <ACard>
      <SummaryLine title={schoolName} details={[totals]}>
        <AdminBtn tone="red" size="sm" onPress={closing.run}>
          {t('Дуусгах')}
        </AdminBtn>
      </SummaryLine>
    </ACard>
  );
}
