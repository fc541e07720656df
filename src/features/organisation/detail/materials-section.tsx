import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { Card, Divider, Dot, HStack } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { materialColor } from '@/domain/materials/material-color';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import type { OrderMaterial } from '@/domain/orders/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { FormLabel } from '@/widgets/pickers/form-label';

/** What the order hands in, with the estimated quantities. */
export function MaterialsSection({ rows }: { rows: readonly OrderMaterial[] }) {
  const t = useT();
  const { byId, known } = useMaterialMap();
  if (rows.length === 0) return null;

  return (
    <View>
      <FormLabel>{t('Материал')}</FormLabel>
      <Card style={styles.card}>
        {rows.map(({ materialId, estimatedQty }, index) => {
          const material = byId.get(materialId);
          return (
            <Fragment key={index}>
              {index > 0 ? <Divider /> : null}
              <HStack gap={10} style={styles.row}>
                {material ? (
                  <MaterialIcon material={material} index={index} size={32} />
                ) : (
                  <Dot size={8} color={materialColor(materialId, index)} />
                )}
                <Text numberOfLines={1} style={styles.name}>
                  {material?.name ?? materialId}
                </Text>
                <Text style={styles.quantity}>
                  {known ? `~${estimatedQty} ${formatUnit(material?.unit || 'kg')}` : '…'}
                </Text>
              </HStack>
            </Fragment>
          );
        })}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 2 },
  row: { minHeight: 52 },
  name: { ...TYPE.mediumLg, flex: 1 },
  quantity: { ...TYPE.strongSm, color: TOKENS.inkMuted },
});
