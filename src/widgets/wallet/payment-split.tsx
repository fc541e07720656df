/*
 * Lays out an already computed split as a payment summary: a points section, a discount row and
 * the total, of which only the total is unconditional. It does no money arithmetic of its own.
 */
import { StyleSheet } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntAfter, groupDigits, MINUS } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { InfoRow, InlineNote } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { SP, TOKENS } from '@/design-system/theme';
import type { PayMode, splitPayment } from '@/domain/payments/points';

import { PayModeToggle } from './pay-mode-toggle';

interface PaymentSplitProps {
  balance: number;
  /**
   * The toggle and the hint follow mode while the amounts come from split, so the caller has to
   * keep the two in step.
   */
  mode: PayMode;
  onChange: (mode: PayMode) => void;
  /** `dueMnt` is all the money left to pay, fees included. */
  split: ReturnType<typeof splitPayment>;
  accentFg: string;
}

/** What is left to pay and, for an account that has points, the choice of paying with them. */
export function PaymentSplit({ balance, split, ...toggle }: PaymentSplitProps) {
  const t = useT();
  const { maxRedeemable, pointsToRedeem, discountMnt, dueMnt } = split;
  // With dueMnt at 0 the second argument is false, so the hint gets no text about paying the rest
  // in money.
  const hint = dotted(
    `${groupDigits(pointsToRedeem)} ${t('оноо ашиглана')}`,
    dueMnt > 0 && `${t('үлдсэнийг мөнгөөр')} ${fmtMntAfter(dueMnt)}`,
  );

  // The discount row depends on discountMnt alone, not on mode or balance, so it can appear even
  // when the points section is hidden.
  return (
    <>
      {balance > 0 ? (
        <LabelledField
          label={t('Төлбөрийн хэлбэр')}
          aside={`(${t('оноо')}: ${groupDigits(balance)})`}
          style={styles.method}
        >
          <PayModeToggle {...toggle} canUsePoints={maxRedeemable > 0} />
          {toggle.mode === 'points' ? <InlineNote tone="info">{`${hint}.`}</InlineNote> : null}
        </LabelledField>
      ) : null}
      {discountMnt > 0 ? (
        <InfoRow
          label={t('Хөнгөлөлт')}
          value={MINUS + fmtMntAfter(discountMnt)}
          color={TOKENS.green}
        />
      ) : null}
      <InfoRow strong label={t('Төлөх дүн')} value={fmtMntAfter(dueMnt)} />
    </>
  );
}

const styles = StyleSheet.create({
  method: { paddingVertical: SP.sm },
});
