import { memo } from 'react';
import { Text } from 'react-native';

import { AdminBtn, ContactLinks, InboxCard, SignedPhoto, TEXT } from '@/admin/kit';
import { userTypeLabel } from '@/admin/shared/account-labels';
import { dottedDateTime } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { SP } from '@/design-system/theme';
import { FEEDBACK_KIND_LABEL, type FeedbackStatus } from '@/domain/feedback/records';

import { stageOf, technicalLine } from './feedback-rules';
import type { FeedbackReport } from './records';

interface FeedbackCardProps {
  report: FeedbackReport;
  busy: boolean;
  onMove: (report: FeedbackReport, status: FeedbackStatus) => void;
}

export const FeedbackCard = memo(function FeedbackCard({
  report,
  busy,
  onMove,
}: FeedbackCardProps) {
  const t = useT();
  const { name, role, kind, createdAt, message, photos, phone, email } = report;
  const stage = stageOf(report.status);
  const sender = t(userTypeLabel(role) || '—');
  const technical = technicalLine(report);

  return (
    <InboxCard
      title={name || t('Нэр тодорхойгүй')}
      status={t(stage.label)}
      tone={stage.tone}
      buttons={stage.moves.map(({ to, label, tone }) => (
        <AdminBtn key={to} tone={tone} size="sm" disabled={busy} onPress={() => onMove(report, to)}>
          {t(label)}
        </AdminBtn>
      ))}
    >
      <Text style={TEXT.meta}>
        {dotted(sender, t(FEEDBACK_KIND_LABEL[kind]), dottedDateTime(createdAt))}
      </Text>
      <Text style={TEXT.body}>{message}</Text>
      {photos.length > 0 ? (
        <HStack wrap gap={SP.sm}>
          {photos.map((key, index) => (
            <SignedPhoto key={index} photoKey={key} label={`${t('Зураг')} ${index + 1}`} />
          ))}
        </HStack>
      ) : null}
      {technical ? <Text style={TEXT.hint}>{technical}</Text> : null}
      <ContactLinks phone={phone} email={email} />
    </InboxCard>
  );
});
