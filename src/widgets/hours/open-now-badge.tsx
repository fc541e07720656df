import type { WeekHours } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { StatusPill } from '@/design-system';
import { openStateAt } from '@/domain/centers/week-hours';

/** "Open now" or "closed now"; nothing when no day of the week is stated. */
export function OpenNowBadge({ weekHours }: { weekHours: WeekHours | undefined }) {
  const t = useT();
  const { open } = openStateAt(weekHours, new Date(useNow()));
  if (open === null) return null;

  return (
    <StatusPill dot tone={open ? 'green' : 'red'}>
      {open ? t('Одоо нээлттэй') : t('Одоо хаалттай')}
    </StatusPill>
  );
}
