import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Loaded, PrimaryButton } from '@/design-system';
import { roleAccent } from '@/design-system/theme';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';

import type { BusinessRole } from '../business-role';
import { JOIN_STEP_COUNT, joinPath } from './join-steps';
import { PaymentBody } from './payment-body';
import { usePaymentFlow, type PaymentFlow } from './use-payment-flow';

/** Shows how the newest payment stands. Only its button and the return link lead on. */
export function PaymentStep({ role }: { role: BusinessRole }) {
  const t = useT();
  const flow = usePaymentFlow();
  const { loading, error, retry } = flow.read;
  const accent = roleAccent(role);

  return (
    <OnboardScaffold
      step={3}
      total={JOIN_STEP_COUNT[role]}
      accent={accent}
      title={t('byl төлбөр')}
      footer={loading || error ? null : <StepButton role={role} flow={flow} />}
    >
      <Loaded loading={loading} error={error} onRetry={retry} color={accent.fg}>
        <PaymentBody flow={flow} />
      </Loaded>
    </OnboardScaffold>
  );
}

function StepButton({ role, flow }: { role: BusinessRole; flow: PaymentFlow }) {
  const t = useT();
  const { go } = useNav();
  const { state, isMock, busy, confirm } = flow;
  const accent = roleAccent(role).fg;

  if (state === 'pending') {
    const label = isMock ? t('Төлбөр баталгаажуулах (туршилт)') : t('Төлбөрөө шалгах');
    const progress = isMock ? t('Баталгаажуулж байна…') : t('Шалгаж байна…');
    return (
      <PrimaryButton accent={accent} busy={busy} busyLabel={progress} onPress={confirm}>
        {label}
      </PrimaryButton>
    );
  }
  const paid = state === 'paid';
  return (
    <PrimaryButton accent={accent} onPress={() => go(joinPath(role, paid ? 'address' : 'plan'))}>
      {paid ? t('Үргэлжлүүлэх') : t('Багц сонгох')}
    </PrimaryButton>
  );
}
