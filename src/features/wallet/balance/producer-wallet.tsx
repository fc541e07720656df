import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { combineReads } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { ErrorState, Loaded } from '@/design-system';
import { SP, type Accent } from '@/design-system/theme';
import { nextPayoutLabel } from '@/domain/wallet/payout-day';
import { useTransactions, useWallet } from '@/domain/wallet/queries';

import { WalletBalanceCard } from './wallet-balance-card';
import { WalletTxnList } from './wallet-txn-list';
import { WithdrawButton } from './withdraw-button';
import type { WithdrawRule } from './withdraw-rules';

/** The wallet of those who sell recyclables: the balance and its payout over the transactions. */
export function ProducerWallet({ accent, rule }: { accent: Accent; rule: WithdrawRule }) {
  const t = useT();
  const wallet = useWallet();
  const { balance, pendingPayout, isPayoutPending, loading, error, retry } = wallet;
  const ledger = useTransactions();
  const [payoutDay] = useState(() => nextPayoutLabel());

  // Offline both reads fail: that is said once, and one press tries both again.
  if (error && ledger.error && ledger.transactions.length === 0) {
    return <ErrorState onRetry={combineReads(wallet, ledger).retry} />;
  }

  return (
    <WalletTxnList ledger={ledger} accent={accent}>
      <View style={styles.balance}>
        <Loaded loading={loading} error={error} onRetry={retry} color={accent.fg}>
          <WalletBalanceCard
            accent={accent}
            balance={balance}
            pendingMnt={isPayoutPending ? pendingPayout : 0}
            nextPayoutLabel={payoutDay}
          >
            <WithdrawButton rule={rule} accent={accent.fg} pendingText={t('Хүсэлт илгээгдсэн')} />
          </WalletBalanceCard>
        </Loaded>
      </View>
    </WalletTxnList>
  );
}

const styles = StyleSheet.create({
  balance: { paddingTop: SP.lg, paddingHorizontal: SP.xl },
});
