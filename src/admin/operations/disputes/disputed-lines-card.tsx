import { StyleSheet, Text, View } from 'react-native';

import { ACard, AdminInput, figure, ListRow, TEXT } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import type { SettlementItem } from '@/domain/settlement/records';

import type { WorkingLine } from './use-working-lines';
import { linesTotalMnt, lineTotalMnt, weighingUnit } from './weighing';

type Line = SettlementItem | WorkingLine;

interface DisputedLinesCardProps {
  read: ReadStatus;
  /** Working lines get a quantity field; stored ones only show. */
  lines: readonly Line[];
  onReweigh: (position: number, quantityText: string) => void;
}

export function DisputedLinesCard({ read, lines, onReweigh }: DisputedLinesCardProps) {
  const t = useT();

  return (
    <ACard pad={0}>
      {lines.map((line, position) => (
        <LineRow key={position} line={line} onReweigh={(text) => onReweigh(position, text)} />
      ))}
      <ListRow style={styles.sum}>
        <HStack gap={SP.sm}>
          <Text style={[TEXT.labelStrong, styles.name]}>
            {t('Тохируулсан нийт дүн (Иргэн/Хуваах)')}
          </Text>
          <Text style={TEXT.heading}>{figure(read, fmtMnt(linesTotalMnt(lines)))}</Text>
        </HStack>
      </ListRow>
    </ACard>
  );
}

function LineRow({ line, onReweigh }: { line: Line; onReweigh: (text: string) => void }) {
  const name = dotted(line.materialName, line.variantLabel);
  const unit = weighingUnit(line.unit);

  return (
    <ListRow style={styles.line}>
      <HStack gap={SP.sm}>
        <View style={styles.name}>
          <Text style={TEXT.rowTitle}>{name}</Text>
          <Text style={TEXT.meta}>{`${fmtMnt(line.rateSnapshotMnt)}/${unit}`}</Text>
        </View>
        {'quantityText' in line ? (
          <HStack gap={SP.xs}>
            <AdminInput
              label={name}
              keyboardType="decimal-pad"
              value={line.quantityText}
              onChangeText={onReweigh}
              style={styles.quantity}
            />
            <Text style={[TEXT.label, styles.unit]}>{unit}</Text>
          </HStack>
        ) : (
          <Text style={TEXT.body}>{`${line.quantity} ${unit}`}</Text>
        )}
        <Text style={[TEXT.amount, styles.total]}>{fmtMnt(lineTotalMnt(line))}</Text>
      </HStack>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 0.5, borderBottomColor: TOKENS.hairline },
  name: { flex: 1, gap: 2 },
  quantity: { width: 68, paddingHorizontal: SP.sm, textAlign: 'right' },
  unit: { minWidth: 14 },
  total: { minWidth: 72, textAlign: 'right' },
  sum: { backgroundColor: TOKENS.chipBg },
});
