import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import {
  HStack,
  IconCheck,
  IconCreditCard,
  IconQr,
  PrimaryButton,
  SecondaryButton,
  useConfirm,
  useToast,
  type IconComponent,
} from '@/design-system';
import { CTR_ACCENT, SP, TOKENS } from '@/design-system/theme';
import { centerReleaseOrder } from '@/domain/orders/calls';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';

import { HaulCompleteButton } from '../order/haul-complete-button';
import { settlementHref } from '../order/order-links';

interface OrderActionsProps {
  order: PickupOrder;
  payHref: string | null | undefined;
}

/** An active order's next step. Until its settlement has begun, it can also be given back. */
export function OrderActions({ order, payHref }: OrderActionsProps) {
  const t = useT();
  const { go } = useNav();

  if (hasOrderStatus(order, 'awaiting_verification')) {
    return payHref ? (
      <StepButton icon={IconCreditCard} label={t('Төлбөр төлөх')} to={payHref} />
    ) : (
      <StepButton icon={IconQr} label={t('QR код харах')} to={settlementHref(order)} />
    );
  }
  return (
    <HStack gap={SP.sm}>
      <View style={styles.step}>
        {isHaul(order) ? (
          <HaulCompleteButton orderId={order.orderId} onDone={() => go('/ctr')} />
        ) : (
          <StepButton
            icon={IconCheck}
            strokeWidth={2.2}
            label={t('Хүлээж авах')}
            to={settlementHref(order)}
          />
        )}
      </View>
      <ReleaseButton orderId={order.orderId} />
    </HStack>
  );
}

interface StepButtonProps {
  icon: IconComponent;
  strokeWidth?: number;
  label: string;
  to: string;
}

function StepButton({ icon: Glyph, strokeWidth, label, to }: StepButtonProps) {
  const { go } = useNav();

  return (
    <PrimaryButton
      size="md"
      accent={CTR_ACCENT.fg}
      leadingIcon={<Glyph size={16} strokeWidth={strokeWidth} color={TOKENS.onBrand} />}
      onPress={() => go(to)}
    >
      {label}
    </PrimaryButton>
  );
}

function ReleaseButton({ orderId }: { orderId: string }) {
  const t = useT();
  const toast = useToast();
  const { confirm, element } = useConfirm();
  const release = useAction(
    async () => {
      await centerReleaseOrder({ orderId });
      toast.success(t('Захиалгыг буцаалаа'));
    },
    'Болиулахад алдаа гарлаа.',
    { hold: true, once: true, onError: toast.error },
  );

  async function ask() {
    const sure = await confirm({
      title: t('Хүлээн авахаа болиулах уу?'),
      message: t(
        'Энэ захиалга дахин нээгдэж, өөр цэг авах боломжтой болно. Та буцааж авч чадахгүй.',
      ),
      confirmLabel: t('Тийм, болиулъя'),
      cancelLabel: t('Үгүй, үргэлжлүүлнэ'),
      tone: 'danger',
    });
    if (sure) await release.run();
  }

  return (
    <View>
      <SecondaryButton
        size="md"
        tone="red"
        busy={release.busy}
        busyLabel={t('Болиулж байна…')}
        onPress={ask}
        style={styles.release}
      >
        {t('Болиулах')}
      </SecondaryButton>
      {element}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  release: { width: 'auto', paddingHorizontal: SP.md },
});
