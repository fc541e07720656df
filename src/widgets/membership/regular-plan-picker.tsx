import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/core/language/use-t';
import { SP, USER_ACCENT } from '@/design-system/theme';
import { devSimulateBylPayment, getCheckoutStatus } from '@/domain/membership/calls';
import { usePlanPurchase } from '@/domain/membership/use-plan-purchase';
import { RECOMMENDED_SUBSCRIPTION_PLAN } from '@/domain/platform/plans';
import { PlanActivatedDialog } from './plan-activated-dialog';
import { PlanCards } from './plan-cards';
import { PlanPayButton, PlanPaymentNotes, PlanRecheckButton } from './plan-payment';

/** The block with which a household buys its plan. `onDone` follows the success dialog. */
export function RegularPlanPicker({ onDone }: { onDone?: () => void }) {
  const t = useT();
  const [plan, setPlan] = useState(RECOMMENDED_SUBSCRIPTION_PLAN);
  const [activated, setActivated] = useState(false);

  const purchase = usePlanPurchase({
    returnTo: '/profile/subscription',
    isPaid: ({ status }) => status === 'complete',
    onPaid: () => setActivated(true),
    async simulate({ id: subId }) {
      await devSimulateBylPayment({ subId });
      await getCheckoutStatus({ subId });
    },
  });

  function leaveDialog() {
    setActivated(false);
    onDone?.();
  }

  return (
    <View style={styles.picker}>
      <PlanCards audience="household" accent={USER_ACCENT} selected={plan} onSelect={setPlan} />
      <PlanPaymentNotes tone="green" purchase={purchase}>
        {t('(QPay, карт)-ээр баталгаажна. Багц идэвхжсэн даруйд үйлчилгээ нээгдэнэ.')}
      </PlanPaymentNotes>
      <PlanPayButton plan={plan} audience="household" accent={USER_ACCENT} purchase={purchase} />
      <PlanRecheckButton purchase={purchase} />
      <PlanActivatedDialog visible={activated} accent={USER_ACCENT} onContinue={leaveDialog} />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: SP.md },
});
