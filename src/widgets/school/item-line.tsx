import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { DecimalInput, HStack } from '@/design-system';
import { SP } from '@/design-system/theme';
import type { DeviceTree } from '@/domain/devices/device-tree';
import {
  entryCash,
  recordedLine,
  type DraftEntry,
  type DraftItem,
} from '@/domain/school/handin-draft';
import { hasFixedPrice, priceLabel, shortUnit } from '@/domain/school/items';
import { RateRow } from '@/widgets/materials/rate-row';

import { ItemArt } from './item-art';
import { schoolStyles } from './styles';

export interface EntryProps {
  item: DraftItem;
  entry: DraftEntry;
  onChange: (itemId: string, entry: DraftEntry) => void;
}

type ItemLineProps = EntryProps & { index: number; tree: DeviceTree };

/** An item of the recording form, with the fields for its quantity and its cash. */
export const ItemLine = memo(function ItemLine({ index, tree, ...props }: ItemLineProps) {
  const t = useT();
  const { item, entry } = props;

  return (
    <RateRow
      first={index === 0}
      art={<ItemArt item={item} index={index} tree={tree} />}
      name={item.name}
      sub={priceLabel(item)}
      below={
        <HStack gap={SP.sm}>
          <EntryQty {...props} unit={t(shortUnit(item.unit))} width={64} />
          <View style={styles.cash}>
            {recordedLine(item, entry) ? <EntryCash {...props} /> : null}
          </View>
        </HStack>
      }
    />
  );
});

type EntryQtyProps = EntryProps & { unit: string; width: number };

export function EntryQty({ item, entry, onChange, unit, width }: EntryQtyProps) {
  return (
    <DecimalInput
      label={`${item.name}, ${unit}`}
      placeholder={unit}
      value={entry.qty}
      onChangeText={(qty) => onChange(item.itemId, { ...entry, qty })}
      style={[styles.qty, { width }]}
    />
  );
}

/** The cash of an entry: worked out at a fixed price, typed within a range. */
export function EntryCash({ item, entry, onChange }: EntryProps) {
  if (hasFixedPrice(item)) {
    return <Text style={schoolStyles.amount}>{fmtMntTight(entryCash(item, entry))}</Text>;
  }
  return (
    <DecimalInput
      whole
      label={`${item.name}, ₮`}
      placeholder="₮"
      value={entry.amount}
      onChangeText={(amount) => onChange(item.itemId, { ...entry, amount })}
      style={styles.amount}
    />
  );
}

const styles = StyleSheet.create({
  qty: { paddingHorizontal: SP.xs, textAlign: 'center' },
  cash: { width: 92 },
  amount: { textAlign: 'right' },
});
