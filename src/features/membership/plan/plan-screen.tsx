import { useState } from 'react';

import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { logOut } from '@/core/session/session';
import { PrimaryButton } from '@/design-system';
import { roleAccent } from '@/design-system/theme';
import { isRunningStatus } from '@/domain/membership/active-plan';
import { usePlanMissing } from '@/domain/membership/queries';
import { usePlanPurchase } from '@/domain/membership/use-plan-purchase';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';

import { SignedIn } from '../signed-in';
import { PlanChoice } from './plan-choice';
import { PlanPaid } from './plan-paid';
import { TestPayment, type TestPaymentProps } from './test-payment';

/** Where an organisation or a buying point buys or renews its plan. */
export function PlanScreen() {
  return (
    <SignedIn>
      <PlanSelector />
    </SignedIn>
  );
}

function PlanSelector() {
  const t = useT();
  const { go, back } = useNav();
  const accent = roleAccent(useAuth().claims.type);
  const kycStatus = useUserProfile().profile?.kycStatus;
  const next = !kycStatus || kycStatus === 'rejected' ? '/kyc' : '/profile/subscription';
  // The root gate would only bring such an account straight back here.
  const exit = usePlanMissing() ? logOut : back;

  const [testPayment, setTestPayment] = useState<Omit<TestPaymentProps, 'accent'>>();
  const [bought, setBought] = useState<string>();
  const purchase = usePlanPurchase({
    returnTo: next,
    isPaid: ({ subStatus }) => isRunningStatus(subStatus),
    simulate: (checkout) => new Promise<void>((onPaid) => setTestPayment({ checkout, onPaid })),
    onPaid: setBought,
  });

  if (bought) {
    return (
      <OnboardScaffold
        footer={
          <PrimaryButton accent={accent.fg} onPress={() => go(next, { replace: true })}>
            {t('Үргэлжлүүлэх')}
          </PrimaryButton>
        }
      >
        <PlanPaid plan={bought} />
      </OnboardScaffold>
    );
  }
  if (testPayment) return <TestPayment {...testPayment} accent={accent} />;
  return (
    <PlanChoice
      subtitle={t(
        'Захиалга үүсгэхийн тулд идэвхтэй багц шаардлагатай. Хүссэн үедээ сунгах боломжтой.',
      )}
      note={t('(QPay, карт) -ээр баталгаажна. Багц идэвхжсэний дараа баримт бичгээ илгээнэ.')}
      accent={accent}
      purchase={purchase}
      onBack={exit}
    />
  );
}
