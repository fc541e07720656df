import { StyleSheet, Text, View } from 'react-native';

import { isAnswered } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { HStack, IconArrowDown, IconClock, InlineNote, PrimaryButton } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useProfileCompleteness } from '@/domain/account/use-profile-completeness';
import { useLandingStats } from '@/domain/platform/queries';
import { useBankAccounts } from '@/domain/wallet/bank-accounts';
import { useWallet } from '@/domain/wallet/queries';
import { requestPayout } from '@/domain/wallet/calls';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';

import { WithdrawHint } from './withdraw-hint';
import { withdrawObstacle, type WithdrawRule } from './withdraw-rules';

interface WithdrawButtonProps {
  rule: WithdrawRule;
  accent: string;
  /** Shown in place of the button while a payout is pending. */
  pendingText: string;
}

/** Asks for the balance to be paid out. The wallet's pending payout is the only confirmation. */
export function WithdrawButton({ pendingText, ...request }: WithdrawButtonProps) {
  const { balance, isPayoutPending } = useWallet();
  if (!isPayoutPending) return <RequestButton {...request} balance={balance} />;

  return (
    <HStack role="status" gap={SP.sm} justify="center" style={styles.pending}>
      <IconClock size={16} color={TOKENS.amber} />
      <Text style={styles.pendingText}>{pendingText}</Text>
    </HStack>
  );
}

type RequestButtonProps = Omit<WithdrawButtonProps, 'pendingText'> & { balance: number };

/**
 * Unmounts once the payout appears, and so drops the error of a request whose response was lost.
 */
function RequestButton({ rule, accent, balance }: RequestButtonProps) {
  const t = useT();
  const { accounts, ...banks } = useBankAccounts();
  const { complete, missing, ...profile } = useProfileCompleteness();
  const { stats, ...settings } = useLandingStats();
  const request = useAction(() => requestPayout({}), 'Хүсэлт илгээхэд алдаа гарлаа.', {
    subject: 'payout',
  });

  const obstacle = withdrawObstacle(rule, {
    balance,
    thresholdMnt: isAnswered(settings) ? stats.regularUserPayoutThresholdMnt : undefined,
    // A profile that has not been read is not complete, but lacks nothing by name either.
    profileComplete: complete || (missing.length > 0 ? false : undefined),
    // Until a change is saved, the payout would go to the account that was primary before it.
    hasPrimaryAccount:
      isAnswered(banks) && !banks.busy ? accounts.some(({ isPrimary }) => isPrimary) : undefined,
  });

  return (
    <View style={styles.control}>
      <PrimaryButton
        size="md"
        accent={accent}
        busy={request.busy}
        busyLabel={t('Илгээж байна…')}
        disabled={obstacle !== null}
        leadingIcon={<IconArrowDown size={17} color={TOKENS.onBrand} />}
        onPress={request.run}
      >
        {t('Татах')}
      </PrimaryButton>
      {obstacle ? <WithdrawHint obstacle={obstacle} accent={accent} /> : null}
      {obstacle?.kind === 'unknown' && (profile.error || banks.error || settings.error) ? (
        <ReadFailedNote />
      ) : null}
      <InlineNote style={styles.error}>{request.error}</InlineNote>
    </View>
  );
}

const styles = StyleSheet.create({
  pending: {
    minHeight: 46,
    padding: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.amberSoft,
  },
  pendingText: { ...TYPE.strongXs, color: TOKENS.amber, flexShrink: 1 },
  control: { gap: SP.sm },
  error: { textAlign: 'center' },
});
