import { useState } from 'react';

import { usePageError } from '@/admin/kit';
import { usePlanDialog } from '@/admin/shared/plans/use-plan-dialog';
import { combineReads } from '@/core/backend/live';
import { useStable } from '@/core/use-stable';

import { usePlanHolder, type UserList } from './queries';
import type { AdminUserRow } from './records';
import { useUserActions } from './use-user-actions';

/** The account whose sheet is open, and every dialog that the sheet or a row can open. */
export function useUserSheet(list: UserList) {
  const page = usePageError();
  const [chosen, setChosen] = useState<AdminUserRow>();
  const close = () => setChosen(undefined);

  const live = chosen && list.rows.find(({ uid }) => uid === chosen.uid);
  // Falls back to the row as it was chosen while a running call takes it off the list.
  const user = live ?? chosen;

  const actions = useUserActions(list, page, close);
  const plan = usePlanHolder(user);
  const planDialog = usePlanDialog(
    { ...combineReads(list, plan), rows: plan.holder ? [plan.holder] : [] },
    page,
  );

  const busy = [...Object.values(actions), planDialog].some(({ modal }) => modal.busy);
  if (chosen && !live && list.confirmed && !busy) close();

  const open = useStable((row: AdminUserRow) => {
    page.clear();
    setChosen(row);
  });

  return { user, open, close, error: page.message, actions, plan, planDialog };
}

export type UserSheetState = ReturnType<typeof useUserSheet>;
