import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorState, SectionHeader } from '@/design-system';
import { roleAccent, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useMyPoints } from '@/domain/wallet/queries';
import { WalletLink } from '@/features/wallet/wallet-link';
import { Page } from '@/widgets/frames/page';

import { PointsCard } from './points-card';
import { PointsLedgerList } from './points-ledger-list';

type PointsRole = Exclude<RoleGroup, 'collector'>;

/** An account's points: the balance, where to spend them, and how they came and went. */
export function UserPointsScreen({ role = 'user' }: { role?: PointsRole }) {
  const t = useT();
  const { back } = useNav();
  const { ledger, loading, error, retry, ...points } = useMyPoints();

  return (
    <Page title={t('Миний оноо')} onBack={back}>
      {error ? (
        <ErrorState onRetry={retry} />
      ) : (
        <PointsLedgerList ledger={ledger} loading={loading}>
          {points.balanceKnown ? (
            <PointsCard
              accent={roleAccent(role)}
              balance={points.balance}
              earned={points.lifetimeEarned}
              spent={points.lifetimeSpent}
            />
          ) : null}
          <WaysToSpend role={role} />
        </PointsLedgerList>
      )}
    </Page>
  );
}

function WaysToSpend({ role }: { role: PointsRole }) {
  const t = useT();
  const ways = [
    { title: t('Дэлгүүр'), sub: t('Бараа, мерч худалдан авах'), href: `/${role}/shop` },
    { title: t('Сургалт'), sub: t('Сургалт, эвэнтэд бүртгүүлэх'), href: '/courses' },
  ];

  return (
    <>
      <SectionHeader>{t('Оноогоо хаана ашиглах вэ')}</SectionHeader>
      <View style={styles.ways}>
        {ways.map((way) => (
          <WalletLink key={way.href} {...way} pressedColor={TOKENS.chipBg}>
            <Text style={[TYPE.strongXs, { color: roleAccent(role).fg }]}>{t('Үзэх')}</Text>
          </WalletLink>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  ways: { gap: SP.sm, paddingHorizontal: SP.xl },
});
