import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Divider, IconQr, PrimaryButton } from '@/design-system';
import { ORG_ACCENT, SP, TOKENS } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { reviewHref } from '@/domain/settlement/links';
import { useVerification } from '@/domain/settlement/queries';

import { CancelOrderButton } from './cancel-order-button';
import { nextStep } from './order-stage';

/** The order's one next step, which follows its settlement live. */
export function ActionBar({ order }: { order: PickupOrder }) {
  const t = useT();
  const { go } = useNav();
  const { verification } = useVerification(order.verificationId);
  const step = nextStep(order, verification);
  if (!step) return null;

  return (
    <View style={styles.bar}>
      <Divider />
      {step === 'cancel' ? (
        <CancelOrderButton
          orderId={order.orderId}
          onCancelled={() => go('/org', { replace: true })}
        />
      ) : null}
      {step === 'scan' ? (
        <PrimaryButton
          accent={ORG_ACCENT.fg}
          leadingIcon={<IconQr size={18} color={TOKENS.onBrand} />}
          onPress={() => go('/org/orders/scan')}
        >
          {t('QR уншуулах')}
        </PrimaryButton>
      ) : null}
      {step === 'review' && verification ? (
        <PrimaryButton
          accent={ORG_ACCENT.fg}
          onPress={() =>
            go(reviewHref('org', { verifId: verification.verifId, scope: 'verification' }))
          }
        >
          {t('Баталгаажуулалт үзэх')}
        </PrimaryButton>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: SP.lg },
});
