import { useT } from '@/core/language/use-t';
import { FilterChip, HStack, SelectField } from '@/design-system';
import { REPORT_PERIODS } from '@/domain/school/report';
import type { ReportControls } from '@/domain/school/use-report';

/** The period chips and the district, school and item selects of the programme's report. */
export function ReportFilters({
  filter,
  options,
  change,
  accent,
}: ReportControls & { accent: string }) {
  const t = useT();
  const orAll = (label: string) => ({ accent, emptyLabel: label, clearLabel: label });

  return (
    <>
      <HStack wrap gap={6}>
        {REPORT_PERIODS.map((period) => (
          <FilterChip
            key={period.id}
            active={period === filter.period}
            onPress={() => change({ period })}
          >
            {t(period.label)}
          </FilterChip>
        ))}
      </HStack>
      <SelectField
        {...orAll(t('Бүх дүүрэг'))}
        title={t('Дүүрэг, сум')}
        options={options.districts}
        value={filter.district}
        onChange={(district) => change({ district, schoolId: null })}
      />
      <SelectField
        {...orAll(t('Бүх сургууль'))}
        title={t('Сургууль')}
        options={options.schools}
        value={filter.schoolId}
        onChange={(schoolId) => change({ schoolId })}
      />
      <SelectField
        {...orAll(t('Бүх зүйл'))}
        title={t('Зүйл')}
        options={options.items}
        value={filter.itemId}
        onChange={(itemId) => change({ itemId })}
      />
    </>
  );
}
