import { memo } from 'react';

import { ACard, AdminBtn } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { SummaryLine } from '../summary-line';
import type { PasswordTarget } from './use-account-password-reset';

interface AccountCardProps {
  account: PasswordTarget;
  detail: string | undefined;
  age?: number | null;
  onPassword: (account: PasswordTarget) => void;
}

/** A pupil or a collector, with the button that sets a new password. */
export const AccountCard = memo(function AccountCard({
  account,
  detail,
  age,
  onPassword,
}: AccountCardProps) {
  const t = useT();
  const name = account.displayName || t('Нэргүй');

  return (
    <ACard pad={14} role="group" aria-label={name}>
      <SummaryLine title={name} details={[detail, age ? `${t('Нас')}: ${age}` : null]}>
        <AdminBtn tone="ghost" size="sm" onPress={() => onPassword(account)}>
          {t('Нууц үг')}
        </AdminBtn>
      </SummaryLine>
    </ACard>
  );
});
