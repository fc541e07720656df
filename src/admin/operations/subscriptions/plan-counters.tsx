/*
 * Shows four counts above the subscription list: plans that are live, about to expire, in grace
 * and lapsed. The counting rules are those of `countPlans`; this code only lays the results out
 * and decides when to stress the second.
 */
import { AdminStat, figure, StatGrid } from '@/admin/kit';
import { EXPIRY_WARNING_DAYS } from '@/admin/shared/plans/plan-rules';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconCheck, IconClock, IconX } from '@/design-system';
import { TONES } from '@/design-system/theme';

import { countPlans, type AdminSubscriptionRow } from './subscription-rows';

interface PlanCountersProps {
  rows: readonly AdminSubscriptionRow[];
  read: ReadStatus;
}

/** How all the plans stand, whatever the list is narrowed to. */
export function PlanCounters({ rows, read }: PlanCountersProps) {
  const t = useT();
  // The groups overlap, so they do not add up to the number of rows: each expiring plan is also a
  // live one.
  const { live, expiring, grace, lapsed } = countPlans(rows);
  // Waits for a confirmed read, so that a provisional count does not send staff to contact anyone.
  // A count of 0 is not urgent either.
  const urgent = read.confirmed && expiring > 0;

  return (
    <StatGrid>
      <AdminStat
        label={t('Идэвхтэй багц')}
        value={figure(read, live)}
        accent={TONES.green}
        icon={IconCheck}
      />
      <AdminStat
        label={`${EXPIRY_WARNING_DAYS} ${t('хоногт дуусна', EXPIRY_WARNING_DAYS)}`}
        value={figure(read, expiring)}
        sub={urgent ? t('холбоо барих') : undefined}
        urgent={urgent}
        accent={TONES.amber}
        icon={IconClock}
      />
      <AdminStat
        label={t('Хөнгөлөлттэй хугацаанд')}
        value={figure(read, grace)}
        accent={TONES.blue}
        icon={IconAlertTriangle}
      />
      <AdminStat
        label={t('Хугацаа дууссан')}
        value={figure(read, lapsed)}
        accent={TONES.red}
        icon={IconX}
      />
    </StatGrid>
  );
}
