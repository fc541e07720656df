import { memo } from 'react';

import { AdminStat, figure, StatGrid } from '@/admin/kit';
import { fmtMntCompact } from '@/admin/kit/format/money';
import { useT } from '@/core/language/use-t';
import { IconArrowDown, IconCoins, IconCreditCard, IconTag } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { BYL_FEE_RATE } from '@/domain/platform/constants';
import { useLandingStats } from '@/domain/platform/queries';

import { asPercent } from './ledger-rules';
import { useCommissionTotals, usePaidToHouseholds } from './queries';

interface LedgerFiguresProps {
  /** How many entries the list shows. */
  count: string | number;
  filtered: boolean;
}

export const LedgerFigures = memo(function LedgerFigures({ count, filtered }: LedgerFiguresProps) {
  const t = useT();
  const commissions = useCommissionTotals();
  const payouts = usePaidToHouseholds();
  const { stats, ...settings } = useLandingStats();

  return (
    <StatGrid>
      <AdminStat
        label={t('Платформ шимтгэл')}
        value={figure(commissions, fmtMntCompact(commissions.platformMnt))}
        sub={`${t('Платформын')} ${figure(settings, asPercent(stats.platformFeeRate))}`}
        accent={TONES.coral}
        icon={IconTag}
      />
      <AdminStat
        label={t('QPay шимтгэл')}
        value={figure(commissions, fmtMntCompact(commissions.providerMnt))}
        sub={`${t('Гүйлгээний')} ${asPercent(BYL_FEE_RATE)}`}
        accent={TONES.green}
        icon={IconCoins}
      />
      <AdminStat
        label={t('Иргэдэд олгосон')}
        value={figure(payouts, fmtMntCompact(payouts.paidMnt))}
        sub={t('Энэ 7 хоног')}
        accent={TONES.amber}
        icon={IconArrowDown}
      />
      <AdminStat
        label={t('Нийт бичилт')}
        value={count}
        sub={t(filtered ? 'Шүүлтэд тохирсон' : 'Харагдаж буй')}
        accent={TONES.blue}
        icon={IconCreditCard}
      />
    </StatGrid>
  );
});
