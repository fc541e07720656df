/*
 * Lists accepted materials with their prices, one ruled row each. Names and rates both come from
 * useMaterialMap; the center contributes only the ids and their order.
 */
import { StyleSheet, Text, View } from 'react-native';

import { formatRate } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { TOKENS, TYPE } from '@/design-system/theme';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { AcceptedMaterialMark } from '@/widgets/centers/accepted-material-mark';

/** The materials that a center buys, each at the platform's current rate, not the center's own. */
export function RateRows({ ids }: { ids: readonly string[] }) {
  const t = useT();
  const { byId, rates, known } = useMaterialMap();
  // Tells "not known yet" from "has no price": the ellipsis stands until the map is known, the
  // dash after that.
  const unpriced = known ? '—' : '…';
  if (ids.length === 0) {
    return <Text style={TYPE.caption}>{t('Хүлээн авах материал заагаагүй.')}</Text>;
  }

  return (
    <View style={styles.rows}>
      {ids.map((id, index) => {
        const material = byId.get(id);
        const rate = rates[id];
        // Needs both the material and its rate. If either is missing the price is undefined, and
        // the row shows the placeholder in the subtler colour.
        const price = material && rate && formatRate(material, rate);
        return (
          <View key={id} style={[styles.row, index > 0 && styles.ruled]}>
            <AcceptedMaterialMark id={id} index={index} byId={byId} size={32} />
            <Text numberOfLines={1} style={styles.name}>
              {material?.name ?? id}
            </Text>
            <Text style={[TYPE.strong, !price && styles.unpriced]}>{price ?? unpriced}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The negative margin of 10 cancels the top padding of the first row and the bottom padding of the
 * last, so the card's own padding is not doubled.
 */
const styles = StyleSheet.create({
  rows: { marginVertical: -10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  name: { ...TYPE.body, flex: 1 },
  unpriced: { color: TOKENS.inkSubtle },
});
