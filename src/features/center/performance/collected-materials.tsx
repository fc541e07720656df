import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { groupDigits } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { Card, Divider, HStack } from '@/design-system';
import { CTR_ACCENT, SP, TYPE } from '@/design-system/theme';
import type { Material } from '@/domain/materials/records';
import { EmptyCard } from '@/widgets/frames/empty-card';
import { MaterialIcon } from '@/widgets/materials/material-icon';

interface CollectedMaterialsProps {
  materials: readonly Material[];
  /** By material id, each in its own unit. */
  quantities: ReadonlyMap<string, number>;
  loading: boolean;
}

/** The materials on offer that were collected, largest quantity first. */
export function CollectedMaterials({ materials, quantities, loading }: CollectedMaterialsProps) {
  const t = useT();
  const rows = materials
    .map((material) => ({ material, quantity: quantities.get(material.matId) ?? 0 }))
    .filter(({ material, quantity }) => material.active && quantity > 0)
    .sort((a, b) => b.quantity - a.quantity);

  if (rows.length === 0) {
    return (
      <EmptyCard
        compact
        text={loading ? t('Уншиж байна…') : t('Энэ хугацаанд цуглуулсан материал алга байна.')}
      />
    );
  }
  return (
    <Card style={styles.card}>
      {rows.map(({ material, quantity }, index) => (
        <Fragment key={material.matId}>
          {index > 0 ? <Divider /> : null}
          <HStack gap={SP.md}>
            <MaterialIcon material={material} index={index} size={36} />
            <Text numberOfLines={1} style={styles.name}>
              {material.name}
            </Text>
            <Text style={styles.quantity}>
              {`${groupDigits(quantity, 1)} ${formatUnit(material.unit)}`}
            </Text>
          </HStack>
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  name: { ...TYPE.plain, flex: 1 },
  quantity: { ...TYPE.strong, color: CTR_ACCENT.fg },
});
