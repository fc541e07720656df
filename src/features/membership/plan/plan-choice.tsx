import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SP, type Accent } from '@/design-system/theme';
import type { PlanPurchase } from '@/domain/membership/use-plan-purchase';
import { RECOMMENDED_SUBSCRIPTION_PLAN } from '@/domain/platform/plans';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';
import { PlanCards } from '@/widgets/membership/plan-cards';
import {
  PlanPayButton,
  PlanPaymentNotes,
  PlanRecheckButton,
} from '@/widgets/membership/plan-payment';

interface PlanChoiceProps {
  step?: number;
  total?: number;
  subtitle: string;
  /** The rest of the sentence that begins by naming the payment provider. */
  note: string;
  accent: Accent;
  purchase: PlanPurchase;
  onBack: () => void;
}

/** The page on which an organisation or a buying point picks a plan and starts paying for it. */
export function PlanChoice({ note, accent, purchase, ...frame }: PlanChoiceProps) {
  const t = useT();
  const [plan, setPlan] = useState(RECOMMENDED_SUBSCRIPTION_PLAN);

  return (
    <OnboardScaffold
      {...frame}
      accent={accent}
      title={t('Багц сонгох')}
      notice={purchase.error}
      footer={<PlanPayButton plan={plan} audience="business" accent={accent} purchase={purchase} />}
    >
      <View style={styles.body}>
        <PlanCards audience="business" accent={accent} selected={plan} onSelect={setPlan} />
        <PlanPaymentNotes tone="blue" purchase={purchase}>
          {note}
        </PlanPaymentNotes>
        <PlanRecheckButton purchase={purchase} />
      </View>
    </OnboardScaffold>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.md },
});
