import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { IconCheck, PrimaryButton, useToast } from '@/design-system';
import { CTR_ACCENT, TOKENS } from '@/design-system/theme';
import { completeHaulOrder } from '@/domain/orders/calls';

interface HaulCompleteButtonProps {
  orderId: string;
  size?: 'md' | 'sm';
  onDone?: () => void;
}

/** The buying point reports a haul done. After that the button stays off until its card goes. */
export function HaulCompleteButton({ orderId, size = 'md', onDone }: HaulCompleteButtonProps) {
  const t = useT();
  const toast = useToast();

  async function complete() {
    await completeHaulOrder({ orderId });
    toast.success(t('Хог ачуулж дууслаа'));
    onDone?.();
  }
  const completion = useAction(complete, 'Дуусгахад алдаа гарлаа.', {
    hold: true,
    once: true,
    onError: toast.error,
  });

  return (
    <PrimaryButton
      size={size}
      accent={CTR_ACCENT.fg}
      busy={completion.busy}
      busyLabel={t('Илгээж байна…')}
      leadingIcon={<IconCheck size={16} color={TOKENS.onBrand} />}
      onPress={completion.run}
    >
      {t('Хог ачуулж дууссан')}
    </PrimaryButton>
  );
}
