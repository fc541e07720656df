import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListRow } from '@/admin/kit';
import { DecimalInput } from '@/design-system';
import { SP } from '@/design-system/theme';
import { priceLabel, unitWord } from '@/domain/school/items';
import { EntryCash, type EntryProps } from '@/widgets/school/item-line';

import { SummaryLine } from '../summary-line';

export const EntryRow = memo(function EntryRow({
  divided,
  ...props
}: EntryProps & { divided: boolean }) {
  const { item, entry, onChange } = props;
  const unit = unitWord(item.unit);

  return (
    <ListRow divided={divided}>
      <SummaryLine title={item.name} details={[priceLabel(item)]}>
        <DecimalInput
          label={`${item.name}, ${unit}`}
          placeholder={unit}
          value={entry.qty}
          onChangeText={(qty) => onChange(item.itemId, { ...entry, qty })}
          style={styles.qty}
        />
        <View style={styles.cash}>
          <EntryCash {...props} />
        </View>
      </SummaryLine>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  qty: { width: 68, paddingHorizontal: SP.xs, textAlign: 'center' },
  cash: { width: 80 },
});
