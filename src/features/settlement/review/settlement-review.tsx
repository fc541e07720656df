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

import { DisputeSheet } from './dispute-sheet';
import { EvidenceGrid, LinesCard, TotalPanel } from './review-sections';
import { useReviewActions } from './use-review-actions';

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
  const review = useReviewActions({ verifId: record.verifId, scope });
  const reviewable = !hasSettlementStatus(record, 'pending', 'expired', 'payment_failed');

  const actions = (
    <HStack gap={SP.sm}>
      <PrimaryButton
        accent={accent.fg}
        busy={review.busy}
        onPress={review.confirm}
        style={styles.confirm}
      >
        {t('Баталгаажуулах')}
      </PrimaryButton>
      <SecondaryButton tone="red" onPress={() => review.setDisputing(true)} style={styles.dispute}>
        {t('Маргалдах')}
      </SecondaryButton>
    </HStack>
  );

  return (
    <ActionFrame
      role={role}
      title={t('Шалгаад батлах')}
      tabBar
      error={review.error}
      actions={reviewable ? actions : null}
    >
      <SectionLabel>{t('Нотлох зураг')}</SectionLabel>
      <EvidenceGrid record={record} />
      <LinesCard items={record.items} />
      <TotalPanel totalMnt={record.totalMnt} accent={accent} />
      {reviewable ? (
        <InlineNote tone="info" style={styles.deadline}>
          {t('72 цагийн дотор хариу өгөхгүй бол автоматаар баталгаажна.')}
        </InlineNote>
      ) : (
        <NoteBlock tone="amber" icon={IconClock}>
          {t('Энэ QR-ийн хүчинтэй хугацаа дууссан байна. Цэгээс дахин QR авна уу.')}
        </NoteBlock>
      )}
      {reviewable && review.disputing ? (
        <DisputeSheet
          busy={review.busy}
          error={review.disputeError}
          onClose={() => review.setDisputing(false)}
          onSubmit={review.dispute}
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
