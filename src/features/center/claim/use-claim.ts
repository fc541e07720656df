import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { useProfileCompleteness } from '@/domain/account/use-profile-completeness';
import { claimOrder } from '@/domain/orders/calls';

/** Claims an order, then opens the active orders. Only the server decides who was first. */
export function useClaim() {
  const t = useT();
  const toast = useToast();
  const { go } = useNav();
  const { missing } = useProfileCompleteness();
  const { run, busy, error, setError } = useAction(
    async (orderId: string) => {
      await claimOrder({ orderId });
      toast.success(t('Захиалга авлаа'));
      go('/ctr/active', { replace: true });
    },
    'Захиалга авахад алдаа гарлаа.',
    { hold: true, once: true, onError: toast.error },
  );

  function claim(orderId: string) {
    if (missing.length === 0) return void run(orderId);
    setError('Профайлаа гүйцээнэ үү');
    go('/profile?complete=1');
  }

  return { claim, busy, problem: error };
}
