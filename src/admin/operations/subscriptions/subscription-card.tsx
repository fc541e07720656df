/*
 * Draws one membership plan with its holder, status, end, price and, where there is one, the
 * reason it was granted. The foot depends on `isCurrent`: a current plan gets the action buttons,
 * an older one a hint instead, because the actions apply to the plan the account has now and not
 * to the one on the card. The buttons get the row in the shape of a plan holder, and `onAction`
 * opens the dialog.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { expiryLine, isGranted, subStatusLabel, subTone } from '@/admin/shared/plans/plan-rules';
import { SubscriptionActions } from '@/admin/shared/plans/subscription-actions';
import type { PlanDialogState } from '@/admin/shared/plans/use-plan-dialog';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';
import { planLabel } from '@/domain/membership/plan-label';

import { holderOf, type AdminSubscriptionRow } from './subscription-rows';

interface SubscriptionCardProps {
  row: AdminSubscriptionRow;
  onAction: PlanDialogState['open'];
}

/**
 * `joinAccounts` builds new row objects when either of its reads brings new rows, so the cards are
 * then drawn again. Changing the filter keeps the row objects, which lets `memo` skip cards as
 * long as `onAction` stays the same function.
 */
export const SubscriptionCard = memo(function SubscriptionCard({
  row,
  onAction,
}: SubscriptionCardProps) {
  const t = useT();

  return (
    <ACard pad={14} style={styles.card}>
      <HStack gap={SP.sm} align="flex-start">
        <View style={styles.fill}>
          <Text numberOfLines={1} style={TEXT.heading}>
            {row.userName}
          </Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {dotted(t(row.userTypeLabel), row.userEmail)}
          </Text>
        </View>
        <StatusPill tone={subTone(row.status, row.daysLeft)}>
          {t(subStatusLabel(row.status))}
        </StatusPill>
      </HStack>
      <View style={styles.lines}>
        <Line
          label={t('Багц')}
          value={dotted(t(planLabel(row.plan)), isGranted(row) && t('Админ олгосон'))}
        />
        <Line label={t('Дуусах')} value={expiryLine(t, row, row.daysLeft)} />
        <Line label={t('Үнэ')} value={fmtMnt(row.expectedAmountMnt)} />
        {row.grantedReason ? <Line label={t('Шалтгаан')} value={row.grantedReason} /> : null}
      </View>
      {row.isCurrent ? (
        <SubscriptionActions holder={holderOf(row)} onOpen={onAction} />
      ) : (
        <Text style={TEXT.hint}>
          {t('Энэ бол хуучин хугацаа — үйлдэл нь хэрэглэгчийн одоогийн багцад хамаарна.')}
        </Text>
      )}
    </ACard>
  );
});

/**
 * The value takes the width that the label leaves and is set to the right. It may wrap to a second
 * line; a longer one, such as a long reason, is cut there.
 */
function Line({ label, value }: { label: string; value: string }) {
  return (
    <HStack gap={SP.md} align="baseline">
      <Text style={TEXT.label}>{label}</Text>
      <Text numberOfLines={2} style={[TEXT.body, styles.value]}>
        {value}
      </Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  fill: { flex: 1, gap: 2 },
  lines: { gap: SP.xs },
  value: { flex: 1, textAlign: 'right' },
});
