/*
 * Shows the payout reports of one status at a time and lets staff end a pending one as paid or
 * failed. The chosen tab drives the live query; its rows then pass through the search, and the
 * matches feed both the list and the pending figures. The dialogs get the rows from before the
 * search. The CSV export fetches the tab anew and applies the same search, rather than copying the
 * rows on screen.
 */
import { useState } from 'react';

import {
  AdminListScreen,
  AppBarAction,
  figure,
  findMatches,
  OptionChips,
  readFailure,
  useCsvExport,
  useMatches,
  useSearch,
} from '@/admin/kit';
import { toCsv } from '@/admin/kit/format/csv';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconDownload } from '@/design-system';
import type { PayoutStatus } from '@/domain/wallet/records';

import { PAYOUT_CSV } from './payout-csv';
import { PayoutDialogs } from './payout-dialogs';
import { NoPayouts, PurposeNote, WarningsNote } from './payout-notes';
import { PayoutRow } from './payout-row';
import { PAYOUT_TABS, payoutSearchTexts } from './payout-rules';
import { PendingFigures } from './pending-figures';
import { fetchPayouts, usePayouts, usePayoutWarnings } from './queries';
import { usePayoutDialogs } from './use-payout-dialogs';

/** Where staff record the bank transfers that they make by hand. */
export function PayoutsAdmin() {
  const t = useT();
  const [tab, setTab] = useState<PayoutStatus>('pending');
  const search = useSearch(t('Нэр, долоо хоног, банк, дансаар хайх…'));
  const { payouts, ...read } = usePayouts(tab);
  // Read on every tab, since the empty note uses them too; the header shows them only while the
  // pending tab is open.
  const warnings = usePayoutWarnings();
  const shown = useMatches(payouts, search, payoutSearchTexts);
  // Gets `payouts` and not `shown`: a dialog closes when its report leaves the list it was given,
  // and typing in the search must not cause that.
  const { transfer, failure, error } = usePayoutDialogs(payouts, read);
  const exportCsv = useCsvExport(read, async () =>
    toCsv(PAYOUT_CSV, findMatches(await fetchPayouts(tab), search, payoutSearchTexts)),
  );
  const pending = tab === 'pending';

  function changeTab(next: PayoutStatus) {
    // A query kept from the old tab could leave the new one looking empty, so each tab starts
    // without one.
    search.clear();
    setTab(next);
  }

  return (
    <AdminListScreen
      title={t('Долоо хоногийн төлбөр')}
      subtitle={t('Бодит банкны шилжүүлгийг энд бүртгэнэ (тооцоо нийлүүлэх биш)')}
      search={search}
      actions={<AppBarAction icon={IconDownload} label={t('CSV хуулах')} onPress={exportCsv} />}
      header={
        <>
          <PurposeNote />
          {pending ? (
            <PendingFigures
              read={read}
              payouts={shown}
              warningCount={figure(warnings, warnings.rows.length)}
            />
          ) : null}
          <ErrorNote>{error}</ErrorNote>
          {pending ? (
            <>
              <ErrorNote>{read.error ? null : readFailure(warnings, t)}</ErrorNote>
              <WarningsNote list={warnings} />
            </>
          ) : null}
          <OptionChips options={PAYOUT_TABS} value={tab} onChange={changeTab} />
        </>
      }
      read={read}
      rows={shown}
      keyOf={({ reportId }) => reportId}
      renderRow={(payout) => (
        <PayoutRow
          payout={payout}
          stale={!read.confirmed}
          onPaid={transfer.open}
          onFailed={failure.open}
        />
      )}
      empty={
        <NoPayouts
          tab={tab}
          searching={search.query !== ''}
          hasWarnings={warnings.rows.length > 0}
        />
      }
    >
      <PayoutDialogs transfer={transfer} failure={failure} />
    </AdminListScreen>
  );
}
