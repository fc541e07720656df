import { AdminBtn } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import type { AdminUserRow } from './records';
import { isSuspended } from './user-texts';

export interface SuspensionButtonProps {
  user: AdminUserRow;
  onSuspend: (user: AdminUserRow) => void;
  onRestore: (user: AdminUserRow) => void;
}

/** Restores a suspended account, and suspends any other. */
export function SuspensionButton({ user, onSuspend, onRestore }: SuspensionButtonProps) {
  const t = useT();

  return isSuspended(user) ? (
    <AdminBtn tone="green" size="sm" onPress={() => onRestore(user)}>
      {t('Сэргээх')}
    </AdminBtn>
  ) : (
    <AdminBtn tone="red" size="sm" onPress={() => onSuspend(user)}>
      {t('Түдгэлзүүлэх')}
    </AdminBtn>
  );
}
