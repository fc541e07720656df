import { IconBadge } from '@/design-system/display/icon-badge';
import { IconCheck } from '@/design-system/icons';
import { TONES } from '@/design-system/theme/accents';

/** The large tick of a success page. */
export function BigCheck({
  tone = 'green',
  size = 88,
}: {
  tone?: 'green' | 'coral';
  size?: number;
}) {
  return (
    <IconBadge
      icon={IconCheck}
      accent={TONES[tone]}
      size={size}
      iconSize={size * 0.46}
      strokeWidth={2.4}
    />
  );
}
