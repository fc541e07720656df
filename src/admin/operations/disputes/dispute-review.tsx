/*
 * Lays out one dispute for a decision: both parties, their photos, the lines in question and the
 * ruling. The settlement is read by the dispute's scope and related id, and its items feed the
 * working lines that staff can re-weigh. Dispute, settlement and working lines form one case,
 * which the amounts, the resolution hook and the dialog all draw on. One page error is handed to
 * the resolution hook and shown both at the top and in the resolution card.
 */
import { StyleSheet, Text, useWindowDimensions, type ViewStyle } from 'react-native';

import {
  ACard,
  AdminScreen,
  CardLoader,
  figure,
  readFailure,
  TEXT,
  usePageError,
} from '@/admin/kit';
import type { Dispute } from '@/admin/shared/dispute-record';
import { combineReads, type ReadStatus } from '@/core/backend/live';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';
import { useSettlement } from '@/domain/settlement/queries';

import { initialAmountMnt, isDecided } from './decision';
import { EvidenceGroup } from './evidence';
import { disputeNumber, partyName, reasonLabel, SCOPE_LABEL } from './labels';
import { DisputedLinesCard } from './disputed-lines-card';
import { PartyCard } from './party-card';
import { ResolutionCard } from './resolution-card';
import { ResolutionDialog } from './resolution-dialog';
import { useResolution } from './use-resolution';
import { useWorkingLines } from './use-working-lines';

/** In a narrower app bar the status would leave no room for the dispute's number and reason. */
const WIDE_BAR = 440;

/** Both sides' claims and photos, the disputed lines, and the decision. */
export function DisputeReview({ dispute, read }: { dispute: Dispute; read: ReadStatus }) {
  const t = useT();
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale measures the bar in terms of its text: a width of 800 at scale 2
  // counts as 400, which is below 440, so the status moves into the page.
  const wide = width / fontScale >= WIDE_BAR;
  const page = usePageError();
  const { settlement, ...settlementRead } = useSettlement(dispute.scope, dispute.relatedId);
  // Re-weighing changes these lines and leaves `settlement.items` as read. The card falls back to
  // the settlement's items when the dispute is decided or the working lines are empty.
  const { lines, reweigh } = useWorkingLines(settlement?.items, settlementRead.confirmed);
  // Built anew on each render, so the dialog and the resolution work with the latest weights.
  const disputeCase = { dispute, settlement, lines };
  // The initial amount can come from either record, so its figure waits on both reads. The photos
  // of the buying point and the note about a missing settlement go by the settlement's read alone.
  const caseRead = combineReads(read, settlementRead);
  const resolution = useResolution(disputeCase, caseRead, page);
  // Also removes the hint that the lines can be adjusted.
  const decided = isDecided(dispute);
  // Stands in as the opener's claim when the dispute has no comment.
  const reason = t(reasonLabel(dispute.reason));

  return (
    <AdminScreen
      title={`${t('Маргаан')} #${disputeNumber(dispute.disputeId)}`}
      subtitle={dotted(t(SCOPE_LABEL[dispute.scope]), reason)}
      actions={wide ? <Status decided={decided} style={styles.inBar} /> : null}
    >
      {wide ? null : <Status decided={decided} />}
      <ErrorNote>{page.message}</ErrorNote>
      <PartyCard
        role={t('Нээсэн · Иргэн / Байгууллага')}
        name={partyName(dispute.openerName, dispute.openerId)}
        tone="coral"
        claim={dispute.comment || reason}
      />
      <PartyCard
        role={t('Эсрэг тал · Дахивар нөөцийн цэг')}
        name={partyName(dispute.centerName, settlement?.centerId)}
        tone="green"
        claim={t('Жинлэлт болон ачааны зургаа баталгаажуулсан.')}
      />

      <Text style={TEXT.heading}>{t('Нотлох баримт')}</Text>
      <EvidenceGroup
        caption={t('Цэгийн зураг')}
        paths={settlement?.evidencePhotos ?? []}
        labelAt={(position) => t(position === 0 ? 'Жинлэлт' : 'Ачаа')}
        emptyText={figure(settlementRead, t('Байхгүй'))}
      />
      <EvidenceGroup
        caption={t('Иргэний зураг')}
        paths={dispute.evidence}
        labelAt={() => t('Нотолгоо')}
        emptyText={t('Хавсаргаагүй')}
      />

      <HStack gap={SP.md} align="baseline">
        <Text style={[TEXT.heading, styles.breakdown]}>
          {t('Үнэлгээний задаргаа')}
          {decided ? null : <Text style={TEXT.label}>{` ${t('(тохируулах боломжтой)')}`}</Text>}
        </Text>
        <Text style={TEXT.label}>
          {`${t('Анхны дүн')}: ${figure(caseRead, fmtMnt(initialAmountMnt(disputeCase)))}`}
        </Text>
      </HStack>
      {settlement ? (
        <DisputedLinesCard
          read={caseRead}
          lines={decided || lines.length === 0 ? settlement.items : lines}
          onReweigh={reweigh}
        />
      ) : (
        <NoSettlement read={settlementRead} />
      )}

      <ResolutionCard dispute={dispute} resolution={resolution} error={page.message} />
      <ResolutionDialog disputeCase={disputeCase} dialog={resolution.dialog} />
    </AdminScreen>
  );
}

/**
 * Drawn either in the app bar or at the top of the page, never in both; the style centres it in
 * the bar.
 */
function Status({ decided, style }: { decided: boolean; style?: ViewStyle }) {
  const t = useT();

  return (
    <StatusPill dot tone={decided ? 'green' : 'amber'} style={style}>
      {t(decided ? 'Шийдсэн' : 'Нээлттэй')}
    </StatusPill>
  );
}

/**
 * Takes the place of the disputed lines while there is no settlement.
 */
function NoSettlement({ read }: { read: ReadStatus }) {
  const t = useT();
  // With loading over, the settlement either failed to load or does not exist. The failure text
  // wins, and "Олдсонгүй" is left for a read that reports none.
  if (!read.loading) return <ErrorNote>{readFailure(read, t) ?? t('Олдсонгүй')}</ErrorNote>;

  return (
    <ACard pad={0}>
      <CardLoader />
    </ACard>
  );
}

/**
 * The breakdown heading takes the spare width and so keeps the initial amount at the right edge.
 */
const styles = StyleSheet.create({
  inBar: { alignSelf: 'center' },
  breakdown: { flex: 1 },
});
