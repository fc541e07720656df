import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, HStack, IconBadge, IconWallet, InfoRow } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';

interface WalletBalanceCardProps {
  accent: Accent;
  balance: number;
  pendingMnt?: number;
  nextPayoutLabel?: string;
  note?: string;
  /** Shown last: the withdraw control. */
  children?: ReactNode;
}

/** The balance at the top of a wallet screen, with the state of its payouts. */
export function WalletBalanceCard({
  accent,
  balance,
  pendingMnt = 0,
  nextPayoutLabel,
  note,
  children,
}: WalletBalanceCardProps) {
  const t = useT();
  return (
    <Card style={styles.card}>
      <HStack gap={10}>
        <IconBadge icon={IconWallet} accent={accent} size={34} radius={10} />
        <Text style={TYPE.prose}>{t('Боломжтой үлдэгдэл')}</Text>
      </HStack>
      <Text style={TYPE.display}>{fmtMnt(balance)}</Text>
      {pendingMnt > 0 ? (
        <Text
          style={[styles.box, TYPE.mediumSm, { backgroundColor: accent.soft, color: accent.fg }]}
        >
          {fmtMnt(pendingMnt)} {t('төлбөр хүлээгдэж байна')}
        </Text>
      ) : null}
      {note ? <Text style={TYPE.prose}>{note}</Text> : null}
      {nextPayoutLabel ? (
        <InfoRow label={t('Дараагийн төлбөр')} value={nextPayoutLabel} style={styles.box} />
      ) : null}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md, padding: 18 },
  box: {
    paddingVertical: 10,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.bg,
  },
});
