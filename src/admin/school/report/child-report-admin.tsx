import { ACard, AdminListScreen, EmptyNote } from '@/admin/kit';
import { combineReads } from '@/core/backend/live';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Loader } from '@/design-system';
import { PUPIL_ACCENT } from '@/design-system/theme';
import { qtyLabel } from '@/domain/school/items';
import type { Report } from '@/domain/school/report';
import { useReport } from '@/domain/school/use-report';
import { AmountRow } from '@/widgets/school/amount-row';
import { ReportFilters } from '@/widgets/school/report-filters';
import { schoolStyles } from '@/widgets/school/styles';

import { ReadError } from '../held-rows';
import { GuidedCard, SectionTitle } from '../section';
import { ReportStats } from './report-stats';

const NO_MATCH = 'Энэ шүүлтүүрт тохирох бүртгэл алга.';

/** What the whole programme has collected, paid and granted, by item and by school. */
export function ChildReportAdmin() {
  const t = useT();
  const { report, controls, read, itemsRead, loading, failed } = useReport();
  const known = !loading && !failed;

  return (
    <AdminListScreen
      title={t('Хөтөлбөрийн тайлан')}
      subtitle={t('Сургууль, зүйл, хугацаагаар')}
      header={
        <>
          <GuidedCard title={t('Шүүлтүүр')}>
            <ReportFilters {...controls} accent={PUPIL_ACCENT.fg} />
          </GuidedCard>
          <ReadError read={combineReads(read, itemsRead)} />
          {loading ? (
            <Loader role="child" style={schoolStyles.pageLoader} />
          ) : (
            <ReportStats report={known ? report : undefined} />
          )}
          {known ? (
            <>
              <SectionTitle title={t('Зүйл тус бүрээр')} />
              <ItemsCard items={report.items} />
              <SectionTitle title={t('Сургууль тус бүрээр')} />
            </>
          ) : null}
        </>
      }
      rows={report.schools}
      keyOf={({ id }) => id}
      renderRow={({ name, place, handins, amountMnt }) => (
        <AmountRow
          first
          name={name}
          detail={dotted(place, `${handins} ${t('тушаалт', handins)}`)}
          amountMnt={amountMnt}
        />
      )}
      empty={known ? t(NO_MATCH) : null}
    />
  );
}

function ItemsCard({ items }: Pick<Report, 'items'>) {
  const t = useT();

  return (
    <ACard pad={0}>
      {items.length === 0 ? <EmptyNote>{t(NO_MATCH)}</EmptyNote> : null}
      {items.map((item, index) => (
        <AmountRow
          key={item.id}
          first={index === 0}
          name={item.name}
          measure={qtyLabel(item)}
          amountMnt={item.amountMnt}
        />
      ))}
    </ACard>
  );
}
