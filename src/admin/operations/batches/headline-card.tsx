/*
 * Shows one settlement batch as a card: its week, its status and its gross total. The status goes
 * through the batch rules for its label and colour, and the week for its closing day. A pending
 * batch gets an extra line that says when it closes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { fmtDay } from '@/admin/kit/format/times';
import type { SettlementBatch } from '@/admin/shared/batch-record';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, IconBadge, IconClock, IconCoins, StatusPill } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { batchLook, closingDay } from './batch-rules';

export function HeadlineCard({ batch }: { batch: SettlementBatch }) {
  const t = useT();
  const { label, tone } = batchLook(batch.status);
  // An open batch keeps the amber tone of "pending" but swaps that label for "Нээлттэй".
  const open = batch.status === 'pending';
  // A week of 2025-03-10 closes on 2025-03-17. A week that is no real date gives undefined, and
  // the open card then shows a dash.
  const closesOn = closingDay(batch.weekOf);

  return (
    <ACard pad={14}>
      <HStack gap={SP.md}>
        <IconBadge icon={IconCoins} radius={RADIUS.md} />
        <View style={styles.week}>
          <HStack wrap gap={6}>
            <Text style={TEXT.heading}>{batch.weekOf}</Text>
            <StatusPill dot tone={tone}>
              {t(open ? 'Нээлттэй' : label)}
            </StatusPill>
          </HStack>
          {open ? (
            <HStack gap={SP.xs}>
              <IconClock size={12} color={TOKENS.inkMuted} />
              <Text style={[TEXT.meta, styles.closing]}>
                {closesOn ? `${fmtDay(closesOn)}-нд хаагдана` : '—'}
              </Text>
            </HStack>
          ) : null}
        </View>
        <View style={styles.total}>
          <Text style={TEXT.dialogTitle}>{fmtMnt(batch.totalGrossMnt)}</Text>
          <Text style={TEXT.meta}>{t('Нэхэмжилсэн')}</Text>
        </View>
      </HStack>
    </ACard>
  );
}

/**
 * The week column takes the spare width, which pushes the total to the right edge.
 */
const styles = StyleSheet.create({
  week: { flex: 1, gap: SP.xs },
  closing: { flexShrink: 1 },
  total: { alignItems: 'flex-end', gap: 2 },
});
