import { StyleSheet, Text, View } from 'react-native';

import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { CheckRow, Chip, DecimalInput, HStack } from '@/design-system';
import { CTR_ACCENT, font, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { CenterPrices } from '@/domain/orders/prices';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import type { IntakeLine, LineEntry } from './intake-lines';
import { priceLines } from './price-lines';

interface IntakeMaterialRowProps {
  line: IntakeLine;
  prices: CenterPrices;
  onEdit: (change: Partial<LineEntry>) => void;
}

/** A material with its price; once ticked, also its quantity and size. */
export function IntakeMaterialRow({ line, prices, onEdit }: IntakeMaterialRowProps) {
  const t = useT();
  const { material, index, on, qty, variant } = line;
  const { main, comparison } = priceLines(line, prices, t);

  return (
    <View style={styles.row}>
      <HStack gap={SP.sm}>
        <CheckRow
          checked={on}
          color={CTR_ACCENT.fg}
          label={material.name}
          onPress={() => onEdit({ on: !on })}
          style={styles.choice}
        >
          <MaterialIcon material={material} index={index} size={32} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={TYPE.mediumLg}>
              {material.name}
            </Text>
            <Text style={TYPE.meta}>{main}</Text>
            {comparison ? <Text style={styles.comparison}>{comparison}</Text> : null}
          </View>
        </CheckRow>
        {on ? (
          // A parent of its own: Android selects the text anew when a focused field moves in its parent.
          <HStack gap={SP.xs} collapsable={false}>
            <DecimalInput
              label={material.name}
              selectTextOnFocus
              value={qty}
              onChangeText={(text) => onEdit({ qty: text })}
              style={styles.quantity}
            />
            <Text style={TYPE.meta}>{formatUnit(material.unit)}</Text>
          </HStack>
        ) : null}
      </HStack>
      {on && material.sizeVariants.length > 0 ? (
        <>
          <Text style={TYPE.meta}>{t('Аль хэмжээгээр авч байна вэ?')}</Text>
          <HStack gap={6} wrap>
            {material.sizeVariants.map(({ label }) => (
              <Chip
                key={label}
                accent={CTR_ACCENT}
                active={label === variant}
                onPress={() => onEdit({ variant: label === variant ? undefined : label })}
              >
                {label}
              </Chip>
            ))}
          </HStack>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: SP.sm, paddingVertical: 10, paddingHorizontal: SP.md },
  choice: { flex: 1, gap: SP.sm },
  texts: { flex: 1, gap: 1 },
  comparison: font(10.5, '400', TOKENS.inkSubtle),
  quantity: { width: 84, height: 40, paddingHorizontal: SP.xs, fontSize: 15, textAlign: 'right' },
});
