import type { ReactNode } from 'react';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconAlertTriangle, IconWallet, PrimaryButton } from '@/design-system';
import { TOKENS, TONES, useRoleAccent } from '@/design-system/theme';
import { useAccountStatus } from '@/domain/account/use-account-status';
import { useRegularSubscription } from '@/domain/membership/queries';

import { GateBlock } from './gate-block';

/** Lets an organisation or buying point start new work only on a plan that is in force. */
export function CreateGuard({ children }: { children: ReactNode }) {
  const account = useAccountStatus();
  const plan = useRegularSubscription();

  if (account.loading || plan.loading) return children;
  if (account.lapsed) return <RenewBlock />;
  return plan.active ? children : <BuyBlock />;
}

function RenewBlock() {
  const t = useT();
  const { go } = useNav();
  const accent = useRoleAccent();

  return (
    <GateBlock
      icon={IconAlertTriangle}
      accent={TONES.red}
      title={t('Захиалга идэвхгүй')}
      text={t(
        'Багц дууссан тул шинэ үйлдэл хийх боломжгүй. Хэтэвч, түүх зэрэг мэдээлэл хэвээр харагдана. Үргэлжлүүлэхийн тулд багцаа сунгана уу.',
      )}
    >
      <PrimaryButton accent={accent.fg} onPress={() => go('/profile/subscription')}>
        {t('Багц сунгах')}
      </PrimaryButton>
    </GateBlock>
  );
}

function BuyBlock() {
  const t = useT();
  const { go } = useNav();
  const accent = useRoleAccent();

  return (
    <GateBlock
      icon={IconWallet}
      accent={{ fg: accent.fg, soft: TOKENS.blueSoft }}
      title={t('Багц идэвхжүүлэх')}
      text={t(
        'Энэ үйлдлийг хийхийн тулд багц идэвхжүүлнэ үү. Аппын бусад хэсэг хэвийн нээлттэй хэвээр байна.',
      )}
    >
      <PrimaryButton accent={accent.fg} onPress={() => go('/plan')}>
        {t('Багц авах')}
      </PrimaryButton>
    </GateBlock>
  );
}
