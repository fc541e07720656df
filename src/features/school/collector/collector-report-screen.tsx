import { useIsFocused } from 'expo-router';
import { Text } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, ErrorState, Figures, Loader, SectionHeader } from '@/design-system';
import { COLLECTOR_ACCENT } from '@/design-system/theme';
import { qtyLabel } from '@/domain/school/items';
import type { Report } from '@/domain/school/report';
import { useReport } from '@/domain/school/use-report';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { AmountRow } from '@/widgets/school/amount-row';
import { ReportFilters } from '@/widgets/school/report-filters';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../titled-card';
import { InnerScreen } from '../inner-screen';

/** What the whole programme has collected and paid, by item and by school. */
export function CollectorReportScreen() {
  const t = useT();
  // A tab stays mounted, but each visit starts from the default filters and the present moment.
  const focused = useIsFocused();

  return (
    <InnerScreen role="collector" title={t('Тайлан')}>
      {focused ? <FilteredReport /> : null}
    </InnerScreen>
  );
}

function FilteredReport() {
  const t = useT();
  const { report, controls, loading, failed, read } = useReport();

  function body() {
    if (loading) return <Loader role="collector" style={schoolStyles.pageLoader} />;
    return failed ? <ErrorState onRetry={read.retry} /> : <Sums report={report} />;
  }

  return (
    <>
      <TitledCard title={t('Шүүлтүүр')}>
        <ReportFilters {...controls} accent={COLLECTOR_ACCENT.fg} />
      </TitledCard>
      {body()}
    </>
  );
}

function Sums({ report }: { report: Report }) {
  const t = useT();
  return (
    <>
      <Card flush>
        <Figures
          cells={[
            { label: t('Төлсөн мөнгө'), value: fmtMntTight(report.cash) },
            { label: t('Сурагч'), value: report.children },
            { label: t('Тушаалт'), value: report.handins },
          ]}
        />
      </Card>
      <Table title={t('Зүйл тус бүрээр')} rows={report.items} measureOf={qtyLabel} />
      <Table
        title={t('Сургууль тус бүрээр')}
        rows={report.schools}
        measureOf={({ handins }) => `${handins} ${t('тушаалт', handins)}`}
      />
      <Text style={schoolStyles.detail}>
        {t(
          'Тайлан нь ажлын бүртгэл тус бүрийн хуримтлалаас гардаг. Хүчингүй болгосон тушаалт аль хэдийн хасагдсан байна.',
        )}
      </Text>
    </>
  );
}

interface TableProps<Row> {
  title: string;
  rows: Row[];
  measureOf: (row: Row) => string;
}

function Table<Row extends { id: string; name: string; amountMnt: number }>({
  title,
  rows,
  measureOf,
}: TableProps<Row>) {
  const t = useT();
  return (
    <>
      <SectionHeader style={schoolStyles.section}>{title}</SectionHeader>
      <Card flush>
        {rows.length === 0 ? (
          <ShellEmptyState text={t('Энэ шүүлтүүрт тохирох бүртгэл алга.')} />
        ) : null}
        {rows.map((row, index) => (
          <AmountRow
            key={row.id}
            name={row.name}
            measure={measureOf(row)}
            amountMnt={row.amountMnt}
            first={index === 0}
          />
        ))}
      </Card>
    </>
  );
}
