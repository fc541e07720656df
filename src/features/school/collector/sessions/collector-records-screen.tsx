import { useT } from '@/core/language/use-t';
import { Loader } from '@/design-system';
import { useCollectionSessions } from '@/domain/school/queries';
import type { CollectionSession } from '@/domain/school/records';
import { schoolStyles } from '@/widgets/school/styles';

import { InnerScreen } from '../../inner-screen';
import type { LogReader } from '../../log/log-filter';
import { LogList } from '../../log/log-list';
import { SessionCard } from './session-card';

const SESSIONS: LogReader<CollectionSession> = {
  idOf: (session) => session.sessionId,
  timeOf: (session) => session.startedAt?.getTime() ?? 0,
  searchedTexts: (session) => [session.schoolName, session.districtName, session.aimagName],
};

/** The sessions that the signed-in collector has run. */
export function CollectorRecordsScreen() {
  const t = useT();
  const { sessions, ...read } = useCollectionSessions({ mine: true });

  return (
    <InnerScreen role="collector" title={t('Бүртгэлийн түүх')} fillBody>
      <LogList
        role="collector"
        rows={sessions}
        reader={SESSIONS}
        labels={{
          search: t('Сургууль эсвэл байршлаар хайх'),
          anyStatus: t('Бүх ажил'),
          statuses: [
            { id: 'open', label: t('Нээлттэй') },
            { id: 'closed', label: t('Хаагдсан') },
          ],
          noun: (count) => t('ажил', count),
          empty: t('Хараахан ажил бүртгэгдээгүй байна.'),
          noMatch: t('Хайлтад тохирох ажил алга.'),
        }}
        read={read}
        loader={<Loader role="collector" style={schoolStyles.pageLoader} />}
        renderRow={(session, { first }) => <SessionCard session={session} first={first} />}
      />
    </InnerScreen>
  );
}
