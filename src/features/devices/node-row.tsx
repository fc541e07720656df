import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconChevronRight, Tap } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';
import { NodeArt } from '@/widgets/devices/node-art';
import { nodeLabel } from '@/widgets/devices/node-label';

interface NodeRowProps {
  node: DeviceNode;
  index: number;
  onPress: () => void;
}

/** One choice of a level below the top. */
export function NodeRow({ node, index, onPress }: NodeRowProps) {
  const t = useT();
  const price = priceLabel(node);

  return (
    <Tap
      aria-label={nodeLabel(node, t)}
      onPress={onPress}
      style={[styles.row, index > 0 && styles.divided]}
      pressedStyle={styles.pressed}
    >
      <NodeArt node={node} index={index} height={64} />
      {/* A long price range drops below the name, where it would otherwise squeeze it. */}
      <View style={styles.middle}>
        <View style={styles.texts}>
          <Text style={styles.name}>{node.name}</Text>
          {node.note ? (
            <Text numberOfLines={2} style={styles.note}>
              {node.note}
            </Text>
          ) : null}
        </View>
        {price ? <Text style={styles.price}>{price}</Text> : null}
      </View>
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 88, padding: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  pressed: { backgroundColor: TOKENS.bg },
  middle: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    rowGap: 4,
  },
  texts: { flexGrow: 1, flexBasis: 140, gap: 2 },
  name: { ...TYPE.headingSm, lineHeight: 19 },
  note: { ...TYPE.mutedXs, lineHeight: 16 },
  price: { ...TYPE.bold, color: TOKENS.price },
});
