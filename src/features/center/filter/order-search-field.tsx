/*
 * Connects the design system's search field to a search that the caller owns, and keeps no state
 * itself.
 */
import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SearchField } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import type { OrderSearch } from './use-order-search';

/** The search field above a list of orders. */
export function OrderSearchField({ search }: { search: OrderSearch }) {
  const t = useT();

  // Each edit goes straight into the shared search text, from which the hook recomputes its shown
  // orders.
  return (
    <SearchField
      large
      value={search.text}
      onChangeText={search.setText}
      placeholder={t('Нэр, хаяг, материалаар хайх')}
      clearLabel={t('Хайлт цэвэрлэх')}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { backgroundColor: TOKENS.card },
});
