import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ListRow, TEXT } from '@/admin/kit';
import { fmtDay } from '@/admin/kit/format/times';
import type { SettlementBatch } from '@/admin/shared/batch-record';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { batchLook, isCompleted } from './batch-rules';

interface BatchRowProps {
  batch: SettlementBatch;
  onMark: (batch: SettlementBatch) => void;
}

export const BatchRow = memo(function BatchRow({ batch, onMark }: BatchRowProps) {
  const t = useT();
  const { label, tone, word } = batchLook(batch.status);
  const completed = isCompleted(batch);

  return (
    <ListRow>
      <HStack gap={SP.sm} align="flex-start">
        <HStack wrap gap={6} style={styles.fill}>
          <Text style={TEXT.rowTitle}>{batch.weekOf}</Text>
          <StatusPill dot tone={tone}>
            {t(label)}
          </StatusPill>
        </HStack>
        <View style={styles.amounts}>
          <Text style={TEXT.amount}>{fmtMnt(batch.totalGrossMnt)}</Text>
          <Text style={[TEXT.meta, completed && styles.settled]}>
            {dotted(fmtMnt(completed ? batch.totalGrossMnt : 0), word && t(word))}
          </Text>
        </View>
      </HStack>
      <HStack gap={SP.sm}>
        <Text numberOfLines={1} style={[TEXT.meta, styles.fill]}>
          {dotted(
            fmtDay(batch.createdAt),
            `${t('Цэг')} ${batch.centerCount}`,
            `${t('Ачаа')} ${batch.loadCount}`,
            `${t('Иргэн')} ${batch.producerCount}`,
          )}
        </Text>
        {completed ? null : (
          <AdminBtn tone="ghost" size="sm" onPress={() => onMark(batch)}>
            {t('Төлөв')}
          </AdminBtn>
        )}
      </HStack>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  amounts: { alignItems: 'flex-end', gap: 2 },
  settled: { color: TOKENS.green },
});
