import { isAnswered } from '@/core/backend/live';
import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { LoaderScreen, SecondaryButton } from '@/design-system';
import { useLandingStats } from '@/domain/platform/queries';
import { useSettlement } from '@/domain/settlement/queries';
import type { SettlementScope } from '@/domain/settlement/records';
import { SettlementOutcome } from '@/features/settlement/settlement-outcome';
import { ActionFrame } from '@/widgets/frames/action-frame';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { RateButton } from '../rate-button';
import { SettlementReview } from './settlement-review';
import { homePath, verdictOf } from './verdict';

/** The producer's side of one settlement, from its review to the money's arrival. */
export function OrgVerifyScreen({ verifId, scope }: { verifId?: string; scope: SettlementScope }) {
  const t = useT();
  const { go } = useNav();
  const { type } = useAuth().claims;
  const { settlement, loading, error } = useSettlement(scope, verifId);
  const { stats, ...settings } = useLandingStats();
  const role = type === 'org' ? 'org' : 'user';

  if (!settlement) {
    const message = error
      ? t('Уншихад алдаа гарлаа. Дахин оролдоно уу.')
      : t('Энэ баталгаажуулалт олдсонгүй.');
    return (
      <ActionFrame role={role} title={t('Баталгаажуулалт')} tabBar>
        {loading ? <LoaderScreen role={role} /> : <ShellEmptyState text={message} />}
      </ActionFrame>
    );
  }

  const feeRate = isAnswered(settings) ? stats.platformFeeRate : undefined;
  const verdict = verdictOf(settlement, t, feeRate);
  if (!verdict)
    return <SettlementReview key={verifId} role={role} record={settlement} scope={scope} />;

  const { stage, title, heading, text } = verdict;
  const mayRate = stage === 'credited' && (type === 'org' || type === 'regular');
  const goHome = () => go(homePath(scope, type), { replace: true });

  return (
    <ActionFrame
      role={role}
      title={title}
      tabBar={stage === 'waiting'}
      onBack={goHome}
      actions={
        <>
          {mayRate ? <RateButton rater={role} verifId={settlement.verifId} scope={scope} /> : null}
          <SecondaryButton onPress={goHome}>
            {stage === 'waiting' ? t('Хаах') : t('Болсон')}
          </SecondaryButton>
        </>
      }
    >
      <SettlementOutcome paid={stage === 'credited'} title={heading} text={text} />
    </ActionFrame>
  );
}
