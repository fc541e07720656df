import { openBrowserTab } from '@/core/device/browser-tab';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { holdScreen } from '@/core/screen-hold';
import { logOut } from '@/core/session/log-out';
import { useAction } from '@/core/use-action';
import { roleAccent } from '@/design-system/theme';
import { startPlanCheckout } from '@/domain/membership/plan-checkout';
import type { SubscriptionPlan } from '@/domain/platform/plans';

import type { BusinessRole } from '../business-role';
import { PlanChoice } from '../plan/plan-choice';
import { JOIN_FAILURE, JOIN_STEP_COUNT, joinPath } from './join-steps';

const SUBTITLES = {
  org: 'Захиалга үүсгэхийн тулд идэвхтэй багц шаардлагатай. Хүссэн үедээ сунгах боломжтой.',
  center: 'Захиалга хүлээн авч, ачилт хийхэд идэвхтэй багц шаардлагатай.',
};

/** Starts the payment of a plan, and leaves following it to the payment step. */
export function PlanStep({ role }: { role: BusinessRole }) {
  const t = useT();
  const { go, back, canGoBack } = useNav();

  const { run, busy, error } = useAction(async (plan: SubscriptionPlan) => {
    const { activated, mock, checkoutUrl } = await holdScreen(() =>
      startPlanCheckout(plan, joinPath(role, 'address')),
    );
    go(href(joinPath(role, 'payment'), { mock: mock && !activated ? '1' : undefined }));
    if (!activated && !mock && checkoutUrl) await openBrowserTab(checkoutUrl, { followLink: true });
  }, JOIN_FAILURE);

  return (
    <PlanChoice
      step={2}
      total={JOIN_STEP_COUNT[role]}
      subtitle={t(SUBTITLES[role])}
      note={t('(QPay, карт)-ээр баталгаажна. Багц идэвхжсэний дараа баримт бичгээ илгээнэ.')}
      accent={roleAccent(role)}
      purchase={{ busy, error, pay: (plan) => void run(plan) }}
      onBack={() => (canGoBack() ? back() : void logOut())}
    />
  );
}
