import { StyleSheet, Text, View } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useParam } from '@/core/navigation/use-param';
import { Card, ErrorState, Loaded, Loader, SectionHeader } from '@/design-system';
import { SP } from '@/design-system/theme';
import { placeLine, timeLabel } from '@/domain/school/labels';
import { useCollectionSession, useSessionHandins } from '@/domain/school/queries';
import type { CollectionSession } from '@/domain/school/records';
import { EmptyCard } from '@/widgets/frames/empty-card';
import { FrameList } from '@/widgets/frames/frame-list';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../../titled-card';
import { InnerScreen } from '../../inner-screen';
import { PanelSlice } from '../../panel-slice';
import { HandinRow } from './handin-row';
import { ItemTotalsList, SessionTotals } from './session-totals';
import { useVoidHandin } from './use-void-handin';
import { VoidSheet } from './void-sheet';

/** One session with all its hand-ins, where one recorded in error is voided. */
export function CollectorSessionScreen() {
  const t = useT();
  return (
    <InnerScreen
      role="collector"
      title={t('Ажлын дэлгэрэнгүй')}
      fallback="/collector/records"
      fillBody
    >
      <SessionDetail sessionId={useParam('sessionId')} />
    </InnerScreen>
  );
}

function SessionDetail({ sessionId }: { sessionId?: string }) {
  const t = useT();
  const { session, loading, error, retry } = useCollectionSession(sessionId);
  const { handins, ...read } = useSessionHandins(sessionId);
  const voiding = useVoidHandin();

  if (loading) return <Loader role="collector" style={schoolStyles.pageLoader} />;
  if (!session && unlessDenied(error)) return <ErrorState onRetry={retry} />;
  if (!session) return <ShellEmptyState text={t('Хуудас олдсонгүй.')} />;

  return (
    <>
      <FrameList
        accentRole="collector"
        contentStyle={[schoolStyles.body, schoolStyles.gapless]}
        data={handins}
        keyExtractor={(handin) => handin.handinId}
        renderItem={({ item, index }) => (
          <PanelSlice first={index === 0} last={index === handins.length - 1}>
            <HandinRow handin={item} first={index === 0} onVoid={voiding.choose} />
          </PanelSlice>
        )}
        ListHeaderComponent={<Summary session={session} />}
        ListEmptyComponent={
          <Loaded loading={read.loading} error={read.error} onRetry={read.retry}>
            <EmptyCard text={t('Тушаалт алга.')} />
          </Loaded>
        }
      />
      <VoidSheet {...voiding} />
    </>
  );
}

function Summary({ session }: { session: CollectionSession }) {
  const t = useT();
  const end = session.endedAt ? ` — ${timeLabel(session.endedAt)}` : '';

  return (
    <View style={styles.summary}>
      <TitledCard title={session.schoolName} text={placeLine(session)}>
        <Text style={schoolStyles.faint}>{timeLabel(session.startedAt) + end}</Text>
      </TitledCard>
      <Card flush>
        <SessionTotals session={session} />
      </Card>
      <SectionHeader style={schoolStyles.section}>{t('Зүйл тус бүрээр')}</SectionHeader>
      <Card flush>
        <ItemTotalsList session={session} />
      </Card>
      <SectionHeader style={schoolStyles.section}>{t('Тушаалтууд')}</SectionHeader>
      <Text style={schoolStyles.detail}>
        {t('Алдаатай бүртгэлийг дарж хүчингүй болгоно. Оноо нь буцаагдана.')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: SP.md, marginBottom: SP.md },
});
