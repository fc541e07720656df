import { Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, SearchField, SelectField, type SelectOption } from '@/design-system';
import { SP } from '@/design-system/theme';
import { MonthSelect } from '@/widgets/history/month-select';
import { schoolStyles } from '@/widgets/school/styles';

import type { LogFilter } from './log-filter';

/** The translated labels of a log's filters. */
export interface FilterLabels {
  search: string;
  anyStatus: string;
  statuses: SelectOption[];
  noun: (count: number) => string;
}

interface LogFiltersProps {
  labels: FilterLabels;
  months: SelectOption[];
  filter: LogFilter;
  /** How many rows pass. */
  count: number;
  accent: string;
  onChange: (filter: LogFilter) => void;
}

export function LogFilters({ labels, months, filter, count, accent, onChange }: LogFiltersProps) {
  const t = useT();

  return (
    <View style={schoolStyles.stack}>
      <SearchField
        placeholder={labels.search}
        clearLabel={t('Цэвэрлэх')}
        value={filter.search}
        onChangeText={(search) => onChange({ ...filter, search })}
      />
      <HStack gap={SP.sm}>
        <SelectField
          accent={accent}
          clearLabel={t('Бүгдийг харуулах')}
          style={schoolStyles.fill}
          title={t('Төлөв')}
          emptyLabel={labels.anyStatus}
          options={labels.statuses}
          value={filter.status}
          onChange={(status) => onChange({ ...filter, status })}
        />
        <MonthSelect
          months={months}
          value={filter.month}
          accent={accent}
          onChange={(month) => onChange({ ...filter, month })}
          style={schoolStyles.fill}
        />
      </HStack>
      <Text style={schoolStyles.detail}>{`${count} ${labels.noun(count)}`}</Text>
    </View>
  );
}
