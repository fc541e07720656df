import { AdminStat, StatGrid } from '@/admin/kit';
import type { Fetched } from '@/core/backend/use-fetched';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconClock, IconCoins, IconShieldCheck } from '@/design-system';
import { TONES } from '@/design-system/theme';

import type { QueueCounts } from './queries';

/** The work that waits for staff, and today's traffic. */
export function QueueCards({ read: { data, loading, error } }: { read: Fetched<QueueCounts> }) {
  const t = useT();

  function valueOf(name: keyof QueueCounts) {
    if (error) return '—';
    return data && !loading ? data[name] : '…';
  }

  // During a refresh the mark follows the previous result, so that it does not flicker.
  const queue = (name: keyof QueueCounts) => ({
    value: valueOf(name),
    urgent: data !== undefined && data[name] > 0,
  });

  return (
    <StatGrid>
      <AdminStat
        {...queue('kyc')}
        label={t('Хүлээгдэж буй бүртгэл')}
        sub={t('KYC шалгах')}
        accent={TONES.coral}
        icon={IconShieldCheck}
      />
      <AdminStat
        {...queue('disputes')}
        label={t('Нээлттэй маргаан')}
        sub={`72 ${t('цагийн SLA')}`}
        accent={TONES.red}
        icon={IconAlertTriangle}
      />
      <AdminStat
        value={valueOf('txnsToday')}
        label={t('Өнөөдрийн гүйлгээ')}
        sub={t('Шинэ бичилт')}
        accent={TONES.blue}
        icon={IconCoins}
      />
      <AdminStat
        {...queue('payouts')}
        label={t('Хүлээгдэж буй төлбөр')}
        sub={t('Гар шилжүүлэг')}
        accent={TONES.amber}
        icon={IconClock}
      />
    </StatGrid>
  );
}
