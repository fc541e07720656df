import { useState } from 'react';

import {
  AdminListScreen,
  AppBarAction,
  figure,
  findMatches,
  useCsvExport,
  useMatches,
  useSearch,
} from '@/admin/kit';
import { toCsv } from '@/admin/kit/format/csv';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { IconDownload } from '@/design-system';

import { AdminLedgerRow } from './admin-ledger-row';
import type { DayRange } from './day-range';
import { LedgerFigures } from './ledger-figures';
import { ledgerCsv, ledgerSearchTexts, recipientOf } from './ledger-rules';
import { fetchLedger, useLedger } from './queries';
import { RangeChips } from './range-chips';
import { useOwnerNames } from './use-owner-names';

/** The transactions of all wallets together. */
export function AdminTransactions() {
  const t = useT();
  const [range, setRange] = useState<DayRange | null>(null);
  const search = useSearch(t('Төрөл, дүн, данс, нэр, холбоос…'));
  const read = useLedger(range);
  const names = useOwnerNames(read.rows);
  const shown = useMatches(read.rows, search, ledgerSearchTexts);
  const exportCsv = useCsvExport(read, async () =>
    toCsv(ledgerCsv(names, t), findMatches(await fetchLedger(range), search, ledgerSearchTexts)),
  );

  const changeRange = useStable((next: DayRange | null) => {
    // A range is fetched once, so after a failure pressing its chip again retries.
    if (read.error && next?.from === range?.from && next?.to === range?.to) read.retry();
    setRange(next);
  });

  return (
    <AdminListScreen
      title={t('Гүйлгээний бүртгэл')}
      subtitle={t(range ? 'Сонгосон хугацааны гүйлгээ' : 'Хэтэвчийн дансны сүүлийн 100 бичилт')}
      search={search}
      actions={<AppBarAction icon={IconDownload} label={t('CSV хуулах')} onPress={exportCsv} />}
      header={
        <>
          <LedgerFigures
            count={figure(read, shown.length)}
            filtered={range !== null || search.query !== ''}
          />
          <RangeChips range={range} onChange={changeRange} />
        </>
      }
      read={read}
      rows={shown}
      keyOf={(entry) => entry.documentPath}
      renderRow={(entry) => <AdminLedgerRow entry={entry} recipient={recipientOf(entry, names)} />}
      empty={t(read.rows.length === 0 ? 'Гүйлгээ алга байна.' : 'Шүүлтэд тохирох гүйлгээ алга.')}
    />
  );
}
