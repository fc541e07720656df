import { unlessDenied } from '@/core/backend/live';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Loaded, LoaderScreen, SecondaryButton } from '@/design-system';
import { useSettlement } from '@/domain/settlement/queries';
import type { SettlementScope } from '@/domain/settlement/records';
import { hasSettlementStatus } from '@/domain/settlement/status';
import { SettlementOutcome } from '@/features/settlement/settlement-outcome';
import { ActionFrame } from '@/widgets/frames/action-frame';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { RateButton } from '../rate-button';
import { CtrPaymentState } from './ctr-payment-state';
import { QrView } from './qr-view';

interface CtrQrScreenProps {
  verifId?: string;
  scope: SettlementScope;
  /** Where a new attempt begins. */
  restartHref?: string;
}

/** The buying point's side of one settlement. The record's live status alone picks the view. */
export function CtrQrScreen({ verifId, scope, restartHref }: CtrQrScreenProps) {
  const t = useT();
  const { go } = useNav();
  const { settlement, loading, error, retry } = useSettlement(scope, verifId);
  const goHome = () => go('/ctr');

  if (!settlement) {
    return (
      <ActionFrame role="ctr" title={t('Тооцооны QR')} tabBar>
        <Loaded
          loading={loading}
          error={unlessDenied(error)}
          onRetry={retry}
          placeholder={<LoaderScreen role="ctr" />}
        >
          <ShellEmptyState text={t('Энэ баталгаажуулалт олдсонгүй эсвэл уншигдсан байна.')} />
        </Loaded>
      </ActionFrame>
    );
  }

  if (hasSettlementStatus(settlement, 'completed')) {
    return (
      <ActionFrame
        role="ctr"
        title={t('Амжилттай дууссан')}
        tabBar
        onBack={goHome}
        actions={
          <>
            <RateButton rater="ctr" verifId={settlement.verifId} scope={scope} />
            <SecondaryButton onPress={goHome}>{t('Болсон')}</SecondaryButton>
          </>
        }
      >
        <SettlementOutcome
          paid
          title={t('Амжилттай дууссан')}
          text={`${fmtMnt(settlement.totalMnt)} ${t('төлбөр хийгдэж, хэрэглэгчид шилжлээ.')}`}
        />
      </ActionFrame>
    );
  }

  return hasSettlementStatus(settlement, 'awaiting_center_payment') ? (
    <CtrPaymentState record={settlement} scope={scope} onDone={goHome} />
  ) : (
    <QrView record={settlement} restartHref={restartHref} onDone={goHome} />
  );
}
