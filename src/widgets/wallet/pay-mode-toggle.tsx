/*
 * Renders a controlled two-way radio choice: the caller owns the mode, and a press only reports
 * the wanted one through onChange.
 */
import { useT } from '@/core/language/use-t';
import { IconCreditCard, IconStar, SegmentedTabs } from '@/design-system';
import type { PayMode } from '@/domain/payments/points';

interface PayModeToggleProps {
  mode: PayMode;
  onChange: (mode: PayMode) => void;
  /**
   * False disables the points segment but leaves the selection alone, so 'points' can be selected
   * and disabled at once.
   */
  canUsePoints: boolean;
  accentFg: string;
}

/** Chooses between paying with money and with points. It never changes the mode by itself. */
export function PayModeToggle({ mode, onChange, canUsePoints, accentFg }: PayModeToggleProps) {
  const t = useT();

  return (
    <SegmentedTabs
      radio
      variant="outlined"
      height={44}
      segments={[
        { id: 'money', label: t('Мөнгөөр төлөх'), icon: IconCreditCard },
        { id: 'points', label: t('Оноогоор төлөх'), icon: IconStar, disabled: !canUsePoints },
      ]}
      value={mode}
      onChange={onChange}
      accent={accentFg}
    />
  );
}
