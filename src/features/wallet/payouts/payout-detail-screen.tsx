import { memo } from 'react';

import { unlessDenied } from '@/core/backend/live';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorState, Loaded, SignedAmount, SkeletonList } from '@/design-system';
import { isDebit } from '@/domain/wallet/ledger-entries';
import { includedLabel } from '@/domain/wallet/payout-reports';
import { usePayoutReport, useTransactionsById } from '@/domain/wallet/queries';
import type { PayoutReport, Transaction } from '@/domain/wallet/records';
import { fmtTxnDate } from '@/domain/wallet/txn-date';
import { CardList } from '@/features/wallet/ledger/card-list';
import { LedgerRow } from '@/features/wallet/ledger/ledger-row';
import { NoEntries } from '@/features/wallet/ledger/no-entries';
import { useOrderLink } from '@/features/wallet/ledger/use-order-link';
import { Page } from '@/widgets/frames/page';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { ReportCard } from './report-card';

/** One payout report, live, over the transactions that it pays out. */
export function PayoutDetailScreen({ reportId }: { reportId: string | undefined }) {
  const t = useT();
  const { back } = useNav();
  const { report, loading, error, retry } = usePayoutReport(reportId);

  return (
    <Page title={t('Төлбөрийн дэлгэрэнгүй')} onBack={back}>
      <Loaded
        loading={loading}
        error={unlessDenied(error)}
        onRetry={retry}
        placeholder={<SkeletonList />}
      >
        {report ? <Report report={report} /> : <ShellEmptyState text={t('Тайлан олдсонгүй.')} />}
      </Loaded>
    </Page>
  );
}

function Report({ report }: { report: PayoutReport }) {
  const t = useT();
  const { transactions, loading, error, retry } = useTransactionsById(report.transactionIds);

  return (
    <CardList
      items={transactions}
      keyOf={(txn) => txn.txId}
      renderRow={(txn) => <IncludedRow txn={txn} />}
      heading={t('Багтсан гүйлгээ')}
      empty={
        error ? (
          <ErrorState onRetry={retry} />
        ) : (
          <NoEntries loading={loading} text={t('Гүйлгээний мэдээлэл алга.')} />
        )
      }
    >
      <ReportCard report={report} />
    </CardList>
  );
}

const IncludedRow = memo(function IncludedRow({ txn }: { txn: Transaction }) {
  const t = useT();
  const openOrder = useOrderLink(txn.orderId);

  return (
    <LedgerRow
      mark="receipt"
      title={t(includedLabel(txn.type))}
      date={fmtTxnDate(txn.createdAt)}
      onPress={openOrder}
      chevron={openOrder !== undefined}
    >
      <SignedAmount amount={txn.amountMnt} debit={isDebit(txn)} format={fmtMnt} spaced />
    </LedgerRow>
  );
});
