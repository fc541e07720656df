import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, Divider, Dot, HStack } from '@/design-system';
import { RADIUS, SP, TYPE, type Accent } from '@/design-system/theme';
import { materialColor } from '@/domain/materials/material-color';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import type { Settlement, SettlementItem } from '@/domain/settlement/records';
import { SettlementLine } from '@/features/settlement/settlement-line';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { EvidenceThumb } from '@/widgets/settlement/evidence-thumb';

const MARK_SIZE = 32;

/** The photos, two to a row, each named after the line in its place. */
export function EvidenceGrid({ record: { evidencePhotos, items } }: { record: Settlement }) {
  const t = useT();
  return (
    <HStack wrap align="flex-start" justify="space-between" style={styles.grid}>
      {evidencePhotos.map((path, index) => (
        <View key={index} style={styles.photo}>
          <EvidenceThumb
            path={path}
            label={items[index]?.materialName ?? `${t('Зураг')} ${index + 1}`}
          />
        </View>
      ))}
    </HStack>
  );
}

export function LinesCard({ items }: { items: readonly SettlementItem[] }) {
  const t = useT();
  const { byId } = useMaterialMap();

  function markOf({ materialId }: SettlementItem, index: number) {
    const material = byId.get(materialId);
    return material ? (
      <MaterialIcon material={material} index={index} size={MARK_SIZE} />
    ) : (
      <View style={styles.dot}>
        <Dot size={10} color={materialColor(materialId, index)} />
      </View>
    );
  }

  return (
    <Card style={styles.lines}>
      <HStack justify="space-between" style={styles.columns}>
        <Text style={TYPE.caption}>{t('Зүйл')}</Text>
        <Text style={TYPE.caption}>{t('Дүн')}</Text>
      </HStack>
      {items.map((item, index) => (
        <Fragment key={index}>
          <Divider />
          <SettlementLine item={item} mark={markOf(item, index)} />
        </Fragment>
      ))}
    </Card>
  );
}

export function TotalPanel({ totalMnt, accent }: { totalMnt: number; accent: Accent }) {
  const t = useT();
  return (
    <HStack
      gap={SP.md}
      justify="space-between"
      style={[styles.total, { backgroundColor: accent.soft }]}
    >
      <View>
        <Text style={[TYPE.tagLg, { color: accent.fg }]}>{t('Нийт')}</Text>
        <Text style={TYPE.kpi}>{fmtMnt(totalMnt)}</Text>
      </View>
      <Text style={styles.arrival}>{`${t('7 хоногийн дараа')}\n${t('хэтэвчинд орно')}`}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  grid: { rowGap: 10 },
  photo: { width: '48.5%' },
  lines: { paddingVertical: 2 },
  columns: { paddingVertical: 10 },
  dot: { width: MARK_SIZE, alignItems: 'center' },
  total: { padding: SP.lg, borderRadius: RADIUS.lg },
  arrival: { ...TYPE.mutedXs, flexShrink: 1, lineHeight: 17, textAlign: 'right' },
});
