import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Card, IconChevronLeft, IconChevronRight, Tap } from '@/design-system';
import { PUPIL_ACCENT, TOKENS, TYPE } from '@/design-system/theme';
import type { DeviceTree } from '@/domain/devices/device-tree';
import { priceLabel } from '@/domain/devices/price-label';
import { DEVICE_LINE_PREFIX } from '@/domain/school/items';
import { NodeArt } from '@/widgets/devices/node-art';
import { RATE_ART, RateRow } from '@/widgets/materials/rate-row';
import { schoolStyles } from '@/widgets/school/styles';

import { AddButton } from './add-button';
import { quantityOf, type Quantities } from './quantities';

interface DevicePickerProps {
  tree: DeviceTree;
  quantities: Quantities;
  onAdd: (itemId: string, unit: string) => void;
}

/** Browses the device tree a level at a time. Only a device with a price can be added. */
export function DevicePicker({ tree, quantities, onAdd }: DevicePickerProps) {
  const t = useT();
  const [browsedId, browse] = useState<string>();
  // Undefined at the top level, which also shows if the browsed node is removed from the tree.
  const browsed = tree.get(browsedId);

  return (
    <Card flush>
      {browsed ? (
        <Tap onPress={() => browse(browsed.parentId)} style={schoolStyles.row}>
          <IconChevronLeft size={16} color={PUPIL_ACCENT.fg} />
          <Text style={styles.browsed}>{browsed.name}</Text>
        </Tap>
      ) : null}
      {tree.kids(browsed?.nodeId).map((node, index) => {
        const { nodeId, note } = node;
        const name = node.name || t('Нэргүй');
        const price = priceLabel(node);
        const itemId = DEVICE_LINE_PREFIX + nodeId;
        const row = {
          name,
          first: index === 0 && !browsed,
          art: <NodeArt node={node} index={index} height={RATE_ART} />,
        };

        return tree.kids(nodeId).length > 0 ? (
          <RateRow
            key={nodeId}
            {...row}
            sub={price ?? undefined}
            right={<IconChevronRight size={16} color={TOKENS.inkSubtle} />}
            onPress={() => browse(nodeId)}
          />
        ) : (
          <RateRow
            key={nodeId}
            {...row}
            sub={dotted(price, note)}
            right={
              price ? (
                <AddButton
                  label={name}
                  count={quantityOf(quantities, itemId)}
                  onPress={() => onAdd(itemId, 'pcs')}
                />
              ) : null
            }
          />
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  browsed: { ...TYPE.strong, color: PUPIL_ACCENT.fg, flex: 1 },
});
