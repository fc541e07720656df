import { useState } from 'react';
import { Text } from 'react-native';

import { isAnswered } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  Card,
  HStack,
  IconMapPin,
  IconQr,
  Loader,
  PrimaryButton,
  SecondaryButton,
  SectionHeader,
  StatusPill,
} from '@/design-system';
import { COLLECTOR_ACCENT, SP, TOKENS } from '@/design-system/theme';
import { placeLine, timeLabel } from '@/domain/school/labels';
import { useSessionHandins } from '@/domain/school/queries';
import type { CollectionSession } from '@/domain/school/records';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { schoolStyles } from '@/widgets/school/styles';
import { useCloseSession } from '@/widgets/school/use-close-session';

import { HandinRow } from '../sessions/handin-row';
import { ItemTotalsList, SessionTotals } from '../sessions/session-totals';
import { CloseSheet } from './close-sheet';

const LATEST_COUNT = 8;

/** The session in progress, with its running totals and its latest hand-ins. */
export function OpenSession({ session }: { session: CollectionSession }) {
  const t = useT();
  const { go } = useNav();
  const { handins, ...read } = useSessionHandins(session.sessionId);
  const latest = handins.slice(0, LATEST_COUNT);
  const [asking, setAsking] = useState(false);
  const closing = useCloseSession(session.sessionId, 'Хаахад алдаа гарлаа.', () =>
    setAsking(false),
  );

  return (
    <>
      <SchoolCard session={session} />
      <Card flush>
        <SessionTotals session={session} />
      </Card>
      <PrimaryButton
        accent={COLLECTOR_ACCENT.fg}
        leadingIcon={<IconQr size={18} color={TOKENS.onBrand} />}
        onPress={() => go('/collector/scan')}
      >
        {t('Сурагч бүртгэх')}
      </PrimaryButton>
      <Card flush>
        <ItemTotalsList session={session} />
      </Card>

      <SectionHeader style={schoolStyles.section}>{t('Сүүлд бүртгэсэн')}</SectionHeader>
      <Card flush>
        {read.loading ? <Loader role="collector" style={schoolStyles.cardLoader} /> : null}
        {read.error ? <ReadFailedNote /> : null}
        {isAnswered(read) && latest.length === 0 ? (
          <ShellEmptyState text={t('Хараахан бүртгэл алга.')} />
        ) : null}
        {latest.map((handin, index) => (
          <HandinRow key={handin.handinId} handin={handin} first={index === 0} />
        ))}
      </Card>

      <SecondaryButton onPress={() => setAsking(true)}>{t('Ажлаа дуусгах')}</SecondaryButton>
      {asking ? (
        <CloseSheet busy={closing.busy} onConfirm={closing.run} onClose={() => setAsking(false)} />
      ) : null}
    </>
  );
}

function SchoolCard({ session }: { session: CollectionSession }) {
  const t = useT();
  return (
    <Card style={schoolStyles.stack}>
      <HStack gap={SP.sm}>
        <Text
          accessibilityRole="header"
          numberOfLines={2}
          style={[schoolStyles.title, schoolStyles.fill]}
        >
          {session.schoolName}
        </Text>
        <StatusPill tone="green" dot>
          {t('Ажиллаж байна')}
        </StatusPill>
      </HStack>
      <HStack gap={SP.xs}>
        <IconMapPin size={14} color={TOKENS.inkMuted} />
        <Text numberOfLines={1} style={[schoolStyles.detail, schoolStyles.fill]}>
          {placeLine(session)}
        </Text>
      </HStack>
      <Text style={schoolStyles.faint}>{`${t('Эхэлсэн')}: ${timeLabel(session.startedAt)}`}</Text>
    </Card>
  );
}
