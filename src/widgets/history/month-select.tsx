import type { StyleProp, ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SelectField, type SelectOption } from '@/design-system';

interface MonthSelectProps {
  months: readonly SelectOption[];
  /** A month key, or null for all of them. */
  value: string | null;
  onChange: (month: string | null) => void;
  accent: string;
  style?: StyleProp<ViewStyle>;
}

/** The month filter of a history. It is rendered only when there are months to choose between. */
export function MonthSelect({ months, ...field }: MonthSelectProps) {
  const t = useT();
  if (months.length < 2) return null;
  return (
    <SelectField
      {...field}
      title={t('Хугацаа')}
      emptyLabel={t('Бүх хугацаа')}
      clearLabel={t('Бүгдийг харуулах')}
      options={months}
    />
  );
}
