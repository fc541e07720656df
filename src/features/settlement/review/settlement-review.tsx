import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconClock,
  InlineNote,
  NoteBlock,
  PrimaryButton,
  SecondaryButton,
} from '@/design-system';
import { roleAccent, SP } from '@/design-system/theme';
import type { ProducerRole } from '@/domain/settlement/links';
import type { Settlement, SettlementScope } from '@/domain/settlement/records';
import { hasSettlementStatus } from '@/domain/settlement/status';
import { SectionLabel } from '@/features/settlement/captions';
import { ActionFrame } from '@/widgets/frames/action-frame';
import { DisputeSheet } from '@/widgets/settlement/dispute-sheet';

import { EvidenceGrid, LinesCard, TotalPanel } from './review-sections';
import { useAnswer } from './use-answer';

interface SettlementReviewProps {
  role: ProducerRole;
  record: Settlement;
  scope: SettlementScope;
}

/**
 * The photos, lines and total to check. An unscanned, expired or failed one cannot be confirmed.
 */
export function SettlementReview({ role, record, scope }: SettlementReviewProps) {
  const t = useT();
  const accent = roleAccent(role);
  const answer = useAnswer({ verifId: record.verifId, scope });
  const answerable = !hasSettlementStatus(record, 'pending', 'expired', 'payment_failed');

  const actions = (
    <HStack gap={SP.sm}>
      <PrimaryButton
        accent={accent.fg}
        busy={answer.busy}
        onPress={answer.confirm}
        style={styles.confirm}
      >
        {t('Баталгаажуулах')}
      </PrimaryButton>
      <SecondaryButton tone="red" onPress={() => answer.setDisputing(true)} style={styles.dispute}>
        {t('Маргалдах')}
      </SecondaryButton>
    </HStack>
  );

  return (
    <ActionFrame
      role={role}
      title={t('Шалгаад батлах')}
      tabBar
      error={answer.error}
      actions={answerable ? actions : null}
    >
      <SectionLabel>{t('Нотлох зураг')}</SectionLabel>
      <EvidenceGrid record={record} />
      <LinesCard items={record.items} />
      <TotalPanel totalMnt={record.totalMnt} accent={accent} />
      {answerable ? (
        <InlineNote tone="info" style={styles.deadline}>
          {t('72 цагийн дотор хариу өгөхгүй бол автоматаар баталгаажна.')}
        </InlineNote>
      ) : (
        <NoteBlock tone="amber" icon={IconClock}>
          {t('Энэ QR-ийн хүчинтэй хугацаа дууссан байна. Цэгээс дахин QR авна уу.')}
        </NoteBlock>
      )}
      {answerable && answer.disputing ? (
        <DisputeSheet
          busy={answer.busy}
          error={answer.disputeError}
          onClose={() => answer.setDisputing(false)}
          onSubmit={answer.dispute}
        />
      ) : null}
    </ActionFrame>
  );
}

const styles = StyleSheet.create({
  confirm: { flex: 3 },
  dispute: { flex: 2 },
  deadline: { textAlign: 'center' },
});
