import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { Loaded, SkeletonCards } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { transferReference } from '@/domain/wallet/payout-reports';
import { useMyPayoutReports } from '@/domain/wallet/queries';
import type { PayoutReport } from '@/domain/wallet/records';
import { CardList } from '@/features/wallet/ledger/card-list';
import { LedgerRow } from '@/features/wallet/ledger/ledger-row';
import { EmptyCard } from '@/widgets/frames/empty-card';
import { Page } from '@/widgets/frames/page';

import { PayoutStatusPill } from './payout-status-pill';

const ReportRow = memo(function ReportRow({ report }: { report: PayoutReport }) {
  const t = useT();
  const { go } = useNav();
  const { reportId, weekOf, amountMnt, netAmountMnt, status } = report;

  return (
    <LedgerRow
      mark="receipt"
      title={weekOf + t('-ны долоо хоног')}
      details={[`${t('Цэвэр')} ${fmtMnt(netAmountMnt)}`, transferReference(report)]}
      onPress={() => go(href('/profile/payout/[reportId]', { reportId }))}
      chevron
    >
      <Text style={TYPE.strong}>{fmtMnt(amountMnt)}</Text>
      <PayoutStatusPill status={status} style={styles.pill} />
    </LedgerRow>
  );
});

/** The account's weekly payout reports. */
export function PayoutHistoryPage() {
  const t = useT();
  const { back } = useNav();
  const { reports, loading, error, retry } = useMyPayoutReports();

  return (
    <Page title={t('Төлбөрийн түүх')} onBack={back}>
      <CardList
        items={loading ? [] : reports}
        keyOf={(report) => report.reportId}
        renderRow={(report) => <ReportRow report={report} />}
        empty={
          <Loaded loading={loading} error={error} onRetry={retry} placeholder={<SkeletonCards />}>
            <EmptyCard
              title={t('Төлбөрийн тайлан алга')}
              text={t('Үлдэгдэл хуримтлагдсаны дараа долоо хоног бүр энд тайлан гарч ирнэ.')}
            />
          </Loaded>
        }
      >
        <Text style={styles.note}>
          {t('Долоо хоног бүр үлдэгдлээс тайлан үүсч, банкны шилжүүлгийн дараа төлбөртэй болно.')}
        </Text>
      </CardList>
    </Page>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-end', marginTop: 2 },
  note: { ...TYPE.prose, paddingVertical: SP.lg, paddingHorizontal: SP.xl },
});
