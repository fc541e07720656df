import { useT } from '@/core/language/use-t';
import { StatusPill } from '@/design-system';

/** How long something has waited, in whole hours: amber after a day, red after two. */
export function AgeBadge({ hours }: { hours: number }) {
  const t = useT();
  const days = Math.floor(hours / 24);

  return (
    <StatusPill dot tone={days >= 2 ? 'red' : days === 1 ? 'amber' : 'green'}>
      {days > 0 ? `${days} ${t('өдөр', days)} ${hours % 24}${t('ц')}` : `${hours} ${t('цаг')}`}
    </StatusPill>
  );
}
