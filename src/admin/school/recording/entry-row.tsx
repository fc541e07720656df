import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListRow } from '@/admin/kit';
import { priceLabel, unitWord } from '@/domain/school/items';
import { EntryCash, EntryQty, type EntryProps } from '@/widgets/school/item-line';

import { SummaryLine } from '../summary-line';

export const EntryRow = memo(function EntryRow({
  divided,
  ...props
}: EntryProps & { divided: boolean }) {
  const { item } = props;

  return (
    <ListRow divided={divided}>
      <SummaryLine title={item.name} details={[priceLabel(item)]}>
        <EntryQty {...props} unit={unitWord(item.unit)} width={68} />
        <View style={styles.cash}>
          <EntryCash {...props} />
        </View>
      </SummaryLine>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  cash: { width: 80 },
});
