import { dottedDate } from '@/core/format/dates';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorNote, InfoRow } from '@/design-system';
import type { Subscription } from '@/domain/membership/records';

import { AutoRenewRow } from './auto-renew-row';
import { BuyButton, CurrentPlan, NoPlan } from './plan-panels';
import { useAutoRenew } from './use-auto-renew';

interface BusinessPlanProps {
  current: Subscription | undefined;
  /** The account is suspended for want of a plan. */
  lapsed: boolean;
}

/** An organisation or a buying point sets automatic renewal here, and renews on the plan page. */
export function BusinessPlan({ current, lapsed }: BusinessPlanProps) {
  const t = useT();
  const { go } = useNav();
  const { on, saving, error, toggle } = useAutoRenew(current);

  return (
    <>
      {lapsed ? (
        <ErrorNote>
          {t('Таны захиалга идэвхгүй болсон тул шинэ үйлдэл хийх боломжгүй. Доорхоос сунгана уу.')}
        </ErrorNote>
      ) : null}
      {current ? (
        <CurrentPlan sub={current} formatDate={dottedDate}>
          <InfoRow label={t('Үнэ')} value={fmtMnt(current.expectedAmountMnt)} />
          <AutoRenewRow
            on={on}
            disabled={saving || current.status === 'expired'}
            onPress={toggle}
          />
        </CurrentPlan>
      ) : (
        <NoPlan
          title={t('Идэвхтэй захиалга алга')}
          text={t('Платформыг ашиглахын тулд багц сонгоно уу.')}
        />
      )}
      <BuyButton label={t('Сунгах')} onPress={() => go('/plan')} />
      <ErrorNote>{error}</ErrorNote>
    </>
  );
}
