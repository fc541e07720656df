import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, Tap } from '@/design-system';
import { MAX_W, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';

import { NodeArt } from './node-art';
import { nodeLabel } from './node-label';

const GAP = 12;
const MIN_CELL_WIDTH = 140;

interface DeviceCategoryGridProps {
  nodes: readonly DeviceNode[];
  onOpen: (nodeId: string) => void;
}

/** Device categories in two columns, sized for a screen with 20 free on each side. */
export function DeviceCategoryGrid({ nodes, onOpen }: DeviceCategoryGridProps) {
  const room = Math.min(useWindowDimensions().width, MAX_W.content) - 2 * SP.xl;
  const width = Math.max(MIN_CELL_WIDTH, Math.floor((room - GAP) / 2));

  return (
    <HStack wrap gap={GAP} align="stretch">
      {nodes.map((node, index) => (
        <GridCell
          key={node.nodeId}
          node={node}
          index={index}
          width={width}
          onPress={() => onOpen(node.nodeId)}
        />
      ))}
    </HStack>
  );
}

interface GridCellProps {
  node: DeviceNode;
  index: number;
  width: number;
  onPress: () => void;
}

function GridCell({ node, index, width, onPress }: GridCellProps) {
  const t = useT();
  const price = priceLabel(node);

  return (
    <Tap aria-label={nodeLabel(node, t)} onPress={onPress} style={[styles.cell, { width }]}>
      <NodeArt node={node} index={index} width={width} height={Math.round(width * 0.7)} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {node.name}
        </Text>
        {price ? <Text style={styles.price}>{price}</Text> : null}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  cell: {
    overflow: 'hidden',
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  texts: { gap: 3, padding: 12 },
  name: { ...TYPE.headingSm, lineHeight: 19 },
  price: { ...TYPE.bold, color: TOKENS.price },
});
