import { dotted } from '@/core/format/join';
import { fmtMntAfter, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { InlineNote } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import type { PayMode } from '@/domain/payments/points';

import { PayModeToggle } from './pay-mode-toggle';

interface PayMethodBlockProps {
  balance: number;
  mode: PayMode;
  onChange: (mode: PayMode) => void;
  /** `dueMnt` is all the money left to pay, fees included. */
  split: { maxRedeemable: number; pointsToRedeem: number; dueMnt: number };
  accentFg: string;
}

/** The choice of paying with points, and what it comes to. Nothing for an account without points. */
export function PayMethodBlock({ balance, split, ...toggle }: PayMethodBlockProps) {
  const t = useT();
  if (balance <= 0) return null;

  const hint = dotted(
    `${groupDigits(split.pointsToRedeem)} ${t('оноо ашиглана')}`,
    split.dueMnt > 0 && `${t('үлдсэнийг мөнгөөр')} ${fmtMntAfter(split.dueMnt)}`,
  );

  return (
    <LabelledField label={t('Төлбөрийн хэлбэр')} aside={`(${t('оноо')}: ${groupDigits(balance)})`}>
      <PayModeToggle {...toggle} canUsePoints={split.maxRedeemable > 0} />
      {toggle.mode === 'points' ? <InlineNote tone="info">{`${hint}.`}</InlineNote> : null}
    </LabelledField>
  );
}
