import { AdminStat, StatGrid } from '@/admin/kit';
import { fmtMntTight, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconRecycle, IconStar, IconUser } from '@/design-system';
import { PUPIL_ACCENT } from '@/design-system/theme';
import type { Report } from '@/domain/school/report';

/** The report's four figures; "…" when its sessions could not be read. */
export function ReportStats({ report }: { report: Report | undefined }) {
  const t = useT();
  const counted = (count: number | undefined, noun: string) =>
    count === undefined ? undefined : `${count} ${t(noun, count)}`;

  const stats = [
    { icon: IconRecycle, label: t('Төлсөн мөнгө'), value: report && fmtMntTight(report.cash) },
    {
      icon: IconUser,
      label: t('Сурагч'),
      value: report?.children,
      sub: counted(report?.handins, 'тушаалт'),
    },
    { icon: IconStar, label: t('Олгосон оноо'), value: report && groupDigits(report.points) },
    {
      icon: IconAlertTriangle,
      label: t('Ажлын тоо'),
      value: report?.sessions,
      sub: counted(report?.schools.length, 'сургууль'),
    },
  ];

  return (
    <StatGrid>
      {stats.map(({ value = '…', ...stat }) => (
        <AdminStat key={stat.label} accent={PUPIL_ACCENT} value={value} {...stat} />
      ))}
    </StatGrid>
  );
}
