/*
 * Lists membership plans as cards under a chip and a search, with counters above and a dialog for
 * acting on a plan. The joined rows go two ways: through the chip and then the search into the
 * list, and unnarrowed into the counters and the dialog's holders. Errors from the dialog appear
 * in the header through the shared page error.
 */
import { useMemo, useState } from 'react';

import {
  AdminListScreen,
  EmptyNote,
  OptionChips,
  useMatches,
  usePageError,
  useSearch,
} from '@/admin/kit';
import { countLine } from '@/admin/shared/count-line';
import { PlanDialog } from '@/admin/shared/plans/plan-dialog';
import { usePlanDialog } from '@/admin/shared/plans/use-plan-dialog';
import { errorMessage } from '@/core/backend/error-message';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';

import { PlanCounters } from './plan-counters';
import { useAdminSubscriptions } from './queries';
import { SubscriptionCard } from './subscription-card';
import {
  filterPlans,
  holderOf,
  PLAN_FILTERS,
  planSearchTexts,
  type PlanFilter,
} from './subscription-rows';

/** The membership plans of all accounts, beginning with those about to expire. */
export function SubscriptionsAdmin() {
  const t = useT();
  const { rows, ...read } = useAdminSubscriptions();
  const [filter, setFilter] = useState<PlanFilter>('expiring');
  const search = useSearch(t('Нэр, и-мэйл, багцаар хайх…'));
  const filtered = useMemo(() => filterPlans(rows, filter), [rows, filter]);
  // Searches only the plans under the chosen chip. While a query is typed, though, the subtitle
  // sets the number found against `rows.length`, which is all plans read.
  const shown = useMatches(filtered, search, planSearchTexts);

  // Taken from all rows and not from `shown`, so that changing the chip or the search does not
  // remove the holder an open dialog is about. Older plans are left out, as their cards offer no
  // actions.
  const holders = useMemo(() => rows.filter((row) => row.isCurrent).map(holderOf), [rows]);
  const page = usePageError();
  const dialog = usePlanDialog({ ...read, rows: holders }, page);

  return (
    <AdminListScreen
      separate
      title={t('Багц')}
      subtitle={countLine(t, read, {
        shown: shown.length,
        of: search.query ? rows.length : undefined,
        noun: t('багц'),
      })}
      search={search}
      header={
        <>
          <PlanCounters rows={rows} read={read} />
          <ErrorNote>{page.message}</ErrorNote>
          <OptionChips options={PLAN_FILTERS} value={filter} onChange={setFilter} />
        </>
      }
      read={read}
      errorText={`${t('Уншихад алдаа гарлаа')}\n${t(errorMessage(read.error))}`}
      rows={shown}
      keyOf={({ subId }) => subId}
      renderRow={(row) => <SubscriptionCard row={row} onAction={dialog.open} />}
      empty={
        <EmptyNote detail={t('Энэ шүүлтэд тохирох багц алга байна.')}>
          {t('Багц олдсонгүй')}
        </EmptyNote>
      }
    >
      <PlanDialog dialog={dialog} />
    </AdminListScreen>
  );
}
