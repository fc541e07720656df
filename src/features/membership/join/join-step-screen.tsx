import type { ReactElement } from 'react';

import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { useParam } from '@/core/navigation/use-param';
import { CtrAddress, OrgAddress } from '@/widgets/address/address-step';
import { CenteredMessage } from '@/widgets/frames/centered-message';

import { KycForm } from '../kyc/kyc-form';
import { joinPath } from './join-steps';
import { PaymentStep } from './payment-step';
import { PlanStep } from './plan-step';

const STEPS: Record<string, ReactElement> = {
  'org-plan': <PlanStep role="org" />,
  'ctr-plan': <PlanStep role="center" />,
  'org-payment': <PaymentStep role="org" />,
  'ctr-payment': <PaymentStep role="center" />,
  'org-address': <OrgAddress next={joinPath('org', 'kyc')} />,
  'ctr-address': <CtrAddress next={joinPath('center', 'kyc')} />,
  'org-kyc': <KycForm />,
  'ctr-kyc': <KycForm />,
};

/** The step of the join flow that the path names. */
export function JoinStepScreen() {
  const t = useT();
  const step = lookup(STEPS, useParam('step'));
  return step ?? <CenteredMessage>{t('Хуудас олдсонгүй.')}</CenteredMessage>;
}
