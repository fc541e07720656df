import { StyleSheet, Text } from 'react-native';
import { isAnswered } from '@/core/backend/live';
import { fmtMnt } from '@/core/format/numbers';
import { paymentWord } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import {
  ErrorNote,
  IconCreditCard,
  IconShieldCheck,
  NoteBlock,
  PrimaryButton,
  SecondaryButton,
  type NoteTone,
} from '@/design-system';
import { TOKENS, type Accent } from '@/design-system/theme';
import { planPriceMnt, type PlanAudience } from '@/domain/membership/plan-catalogue';
import type { PlanPurchase } from '@/domain/membership/use-plan-purchase';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { useLandingStats } from '@/domain/platform/queries';

interface PlanPaymentNotesProps {
  tone: NoteTone;
  /** The translated rest of the sentence that begins by naming the provider. */
  children: string;
  purchase: PlanPurchase;
}

/** Who takes the payment, followed by how the running one is going. */
export function PlanPaymentNotes({ tone, children, purchase }: PlanPaymentNotesProps) {
  const t = useT();
  return (
    <>
      <NoteBlock tone={tone} icon={IconShieldCheck}>
        {paymentWord(t)} <Text style={styles.provider}>byl</Text> {children}
      </NoteBlock>
      {purchase.checking ? (
        <NoteBlock tone="amber">{t('byl төлбөрийг шалгаж байна, түр хүлээнэ үү…')}</NoteBlock>
      ) : null}
      <ErrorNote>{purchase.error}</ErrorNote>
    </>
  );
}

interface PlanPayButtonProps {
  plan: SubscriptionPlan;
  audience: PlanAudience;
  accent: Accent;
  purchase: PlanPurchase;
}

/** Pays for the selected plan, and names its price. */
export function PlanPayButton({ plan, audience, accent, purchase }: PlanPayButtonProps) {
  const t = useT();
  const { stats, ...settings } = useLandingStats();
  const priced = isAnswered(settings);
  const priceMnt = planPriceMnt(plan, audience, stats);

  return (
    <PrimaryButton
      accent={accent.fg}
      leadingIcon={<IconCreditCard size={18} color={TOKENS.onBrand} />}
      busy={purchase.busy}
      busyLabel={purchase.checking ? t('Шалгаж байна…') : undefined}
      disabled={!priced}
      onPress={() => purchase.pay(plan, priceMnt)}
    >
      {`${t('byl-ээр төлөх')} · ${priced ? fmtMnt(priceMnt) : '…'}`}
    </PrimaryButton>
  );
}

/** Shown while the last checkout can be asked about again. */
export function PlanRecheckButton({ purchase }: { purchase: PlanPurchase }) {
  const t = useT();
  if (!purchase.recheck) return null;
  return <SecondaryButton onPress={purchase.recheck}>{t('Төлбөрөө шалгах')}</SecondaryButton>;
}

const styles = StyleSheet.create({
  provider: { color: TOKENS.ink },
});
