import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { formatPricePerUnit, formatUnit } from '@/core/format/units';
import { CheckRow, Chip, HStack, IconCheck } from '@/design-system';
import { ORG_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Material, RateCard } from '@/domain/materials/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { sizesLine } from '@/widgets/pickers/material-options';

import { QuantityBox } from './quantity-box';
import { hasQuantity, type Selection } from './selections';
import type { MaterialSelections } from './use-material-selections';

interface OrderMaterialRowProps {
  material: Material;
  index: number;
  rate: RateCard | undefined;
  selection: Selection;
  showErrors: boolean;
  onChange: MaterialSelections['change'];
}

/** One material of the order form. Memoised, so that typing a quantity re-renders its row alone. */
export const OrderMaterialRow = memo(function OrderMaterialRow(props: OrderMaterialRowProps) {
  const { material, index, rate, selection, showErrors, onChange } = props;
  const { matId, name, unit, sizeVariants } = material;
  const { on } = selection;
  const size = on ? sizeVariants.find(({ label }) => label === selection.variant) : undefined;
  const missing = showErrors && !hasQuantity(selection);
  const change = (patch: Partial<Selection>) => onChange([matId], patch);

  return (
    <View role="group" aria-label={name} style={styles.row}>
      <HStack wrap gap={SP.sm} justify="flex-end">
        <CheckRow
          checked={on}
          color={ORG_ACCENT.fg}
          onPress={() => change({ on: !on })}
          style={styles.subject}
        >
          <MaterialIcon material={material} index={index} size={34} />
          <View style={styles.texts}>
            <Text style={TYPE.mediumLg}>{name}</Text>
            <Text style={size ? styles.sizePrice : TYPE.caption}>
              {formatPricePerUnit(size?.priceMnt ?? rate?.pricePerUnitMnt, unit)}
            </Text>
          </View>
        </CheckRow>
        {on ? (
          <QuantityBox
            value={selection.qty}
            unit={formatUnit(unit)}
            missing={missing}
            onChange={(qty) => change({ qty })}
          />
        ) : null}
      </HStack>
      {sizeVariants.length === 0 ? null : (
        <HStack wrap gap={6} style={styles.sizes}>
          {on ? (
            sizeVariants.map((variant) => (
              <Chip
                key={variant.label}
                active={variant === size}
                accent={ORG_ACCENT}
                leadingIcon={
                  variant === size ? <IconCheck size={13} color={TOKENS.onBrand} /> : null
                }
                onPress={() => change({ variant: variant === size ? undefined : variant.label })}
              >
                {variant.label}
              </Chip>
            ))
          ) : (
            <Text numberOfLines={1} style={TYPE.eyebrow}>
              {sizesLine(sizeVariants)}
            </Text>
          )}
        </HStack>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { gap: 6, paddingVertical: SP.sm },
  // On a narrow phone the quantity drops below, rather than squeeze the name.
  subject: { flexGrow: 1, flexBasis: 150 },
  texts: { flex: 1, gap: 1 },
  sizePrice: { ...TYPE.boldSm, color: ORG_ACCENT.fg },
  sizes: { paddingLeft: 32 },
});
