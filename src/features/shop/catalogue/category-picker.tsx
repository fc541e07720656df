import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SelectField } from '@/design-system';
import type { Accent } from '@/design-system/theme';
import type { ProductCategory } from '@/domain/shop/records';

interface CategoryPickerProps {
  categories: readonly ProductCategory[];
  /** Null stands for all categories. */
  value: string | null;
  onChange: (categoryId: string | null) => void;
  accent: Accent;
}

/** The category filter; nothing while there are no categories. */
export function CategoryPicker({ categories, accent, ...choice }: CategoryPickerProps) {
  const t = useT();
  if (categories.length === 0) return null;

  return (
    <SelectField
      {...choice}
      options={categories.map(({ categoryId, name }) => ({ id: categoryId, label: name }))}
      title={t('Ангилалаар шүүх')}
      emptyLabel={t('Бүх ангилал')}
      clearLabel={t('Бүх ангилал')}
      accent={accent.fg}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { flex: 1 },
});
