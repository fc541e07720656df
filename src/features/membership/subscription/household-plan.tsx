import { useState } from 'react';

import { mnYearMonthDay } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { isRunningStatus } from '@/domain/membership/active-plan';
import type { Subscription } from '@/domain/membership/records';
import { RegularPlanPicker } from '@/widgets/membership/regular-plan-picker';

import { BuyButton, CurrentPlan, NoPlan } from './plan-panels';

/** A household buys and renews its plan in place. */
export function HouseholdPlan({ current }: { current: Subscription | undefined }) {
  const t = useT();
  const [picking, setPicking] = useState(false);

  return (
    <>
      {current ? (
        <CurrentPlan sub={current} formatDate={mnYearMonthDay} />
      ) : (
        <NoPlan
          title={t('Идэвхтэй багц алга')}
          text={t('Дахивар тушаах, хог ачуулах үйлчилгээг ашиглахын тулд сарын багц аваарай.')}
        />
      )}
      {picking ? (
        <RegularPlanPicker onDone={() => setPicking(false)} />
      ) : (
        <BuyButton
          label={isRunningStatus(current?.status) ? t('Сунгах') : t('Багц авах')}
          onPress={() => setPicking(true)}
        />
      )}
    </>
  );
}
