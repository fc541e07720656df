import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { monthsPresent } from '@/core/format/day-groups';
import { useT } from '@/core/language/use-t';
import { HStack, SearchField, SelectField, type SelectOption } from '@/design-system';
import { SP } from '@/design-system/theme';
import type { HistoryRow } from '@/domain/settlement/history';
import { MonthSelect } from '@/widgets/history/month-select';

import { KINDS, STATUS_GROUPS, type HistoryFilter } from './history-filter';

interface HistoryFiltersProps {
  /** All of the account's rows: the months on offer do not follow the other filters. */
  rows: readonly HistoryRow[];
  filter: HistoryFilter;
  accent: string;
  onChange: (filter: HistoryFilter) => void;
}

/** The search field over the status, kind and month selects. */
export function HistoryFilters({ rows, filter, accent, onChange }: HistoryFiltersProps) {
  const t = useT();
  const months = useMemo(() => monthsPresent(rows, (row) => row.createdAt, t), [rows, t]);
  const select = { accent, clearLabel: t('Бүгдийг харуулах'), style: styles.half };
  const translated = <Id extends string>(options: readonly SelectOption<Id>[]) =>
    options.map(({ id, label }) => ({ id, label: t(label) }));

  return (
    <View style={styles.filters}>
      <SearchField
        placeholder={t('Нэр, утас эсвэл материалаар хайх')}
        clearLabel={t('Цэвэрлэх')}
        value={filter.search}
        onChangeText={(search) => onChange({ ...filter, search })}
      />
      <HStack gap={SP.sm}>
        <SelectField
          {...select}
          title={t('Төлөв')}
          emptyLabel={t('Бүх төлөв')}
          options={translated(STATUS_GROUPS)}
          value={filter.group}
          onChange={(group) => onChange({ ...filter, group })}
        />
        <SelectField
          {...select}
          title={t('Төрөл')}
          emptyLabel={t('Бүх төрөл')}
          options={translated(KINDS)}
          value={filter.kind}
          onChange={(kind) => onChange({ ...filter, kind })}
        />
      </HStack>
      <MonthSelect
        months={months}
        value={filter.month}
        accent={accent}
        onChange={(month) => onChange({ ...filter, month })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { gap: SP.sm },
  half: { flex: 1 },
});
