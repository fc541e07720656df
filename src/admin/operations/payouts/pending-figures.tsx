/*
 * Sums up the pending payouts in three figures: the total with its count, the accounts without
 * bank details, and the average per report. Total, count and average come from the rows passed in,
 * while the warning count arrives ready made.
 */
import { AdminStat, figure, StatGrid } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { fmtMnt, sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconCoins, IconWallet } from '@/design-system';
import { TONES } from '@/design-system/theme';

import { grossMnt } from './payout-rules';
import type { Payout } from './records';

interface PendingFiguresProps {
  read: ReadStatus;
  /** The rows shown, so that the totals follow the search. */
  payouts: readonly Payout[];
  /**
   * Already passed through `figure` by the caller, because it belongs to another read than `read`.
   */
  warningCount: string | number;
}

export function PendingFigures({ read, payouts, warningCount }: PendingFiguresProps) {
  const t = useT();
  const count = payouts.length;
  // The average divides this by the count: 90000 over 3 reports gives 30000. With no reports it is
  // set to 0, as 0 / 0 would be NaN.
  const totalMnt = sumBy(payouts, grossMnt);

  return (
    <StatGrid>
      <AdminStat
        label={t('Хүлээгдэж буй төлбөр')}
        value={figure(read, fmtMnt(totalMnt))}
        sub={`${figure(read, count)} ${t('тайлан', count)}`}
        accent={TONES.amber}
        icon={IconWallet}
      />
      <AdminStat
        label={t('Банкны данс дутуу')}
        value={warningCount}
        sub={t('Шилжүүлэх боломжгүй')}
        accent={TONES.red}
        icon={IconAlertTriangle}
      />
      <AdminStat
        label={t('Энэ удаагийн дундаж')}
        value={figure(read, fmtMnt(count > 0 ? totalMnt / count : 0))}
        sub={t('Тайлан тутамд')}
        accent={TONES.blue}
        icon={IconCoins}
      />
    </StatGrid>
  );
}
