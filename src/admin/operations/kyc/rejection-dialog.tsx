import type { ReactNode } from 'react';

import { ReasonDialog, type ReasonDialogState } from '@/admin/kit';
import type { Account } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle } from '@/design-system';

interface RejectionDialogProps {
  dialog: ReasonDialogState<Account>;
  body: (applicant: Account) => ReactNode;
}

export function RejectionDialog(props: RejectionDialogProps) {
  const t = useT();

  return (
    <ReasonDialog
      {...props}
      icon={IconAlertTriangle}
      title={t('Бүртгэлийг татгалзах')}
      placeholder={t('Шалтгаан (заавал)…')}
      confirmLabel={t('Татгалзах')}
      busyLabel={t('Илгээж байна…')}
    />
  );
}
