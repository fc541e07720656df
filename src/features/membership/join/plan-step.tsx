import { openBrowserTab } from '@/core/device/browser-tab';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { logOut } from '@/core/session/session';
import { roleAccent } from '@/design-system/theme';
import { isRunningStatus } from '@/domain/membership/active-plan';
import { usePlanPurchase } from '@/domain/membership/use-plan-purchase';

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
  const paymentStep = joinPath(role, 'payment');

  const purchase = usePlanPurchase({
    returnTo: joinPath(role, 'address'),
    isPaid: ({ subStatus }) => isRunningStatus(subStatus),
    onPaid: () => go(paymentStep),
    fallback: JOIN_FAILURE,
    async handOver({ activated, mock, checkoutUrl }) {
      go(href(paymentStep, { mock: mock && !activated ? '1' : undefined }));
      if (!activated && checkoutUrl) await openBrowserTab(checkoutUrl, { followLink: true });
    },
  });

  return (
    <PlanChoice
      step={2}
      total={JOIN_STEP_COUNT[role]}
      subtitle={t(SUBTITLES[role])}
      note={t('(QPay, карт)-ээр баталгаажна. Багц идэвхжсэний дараа баримт бичгээ илгээнэ.')}
      accent={roleAccent(role)}
      purchase={purchase}
      onBack={() => (canGoBack() ? back() : void logOut())}
    />
  );
}
