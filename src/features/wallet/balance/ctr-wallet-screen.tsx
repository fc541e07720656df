import { StyleSheet, Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, Divider, IconChevronRight, InfoRow, Loaded } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useWallet } from '@/domain/wallet/queries';
import { WalletLink } from '@/features/wallet/wallet-link';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { WalletBalanceCard } from './wallet-balance-card';
import { WithdrawButton } from './withdraw-button';
import { CENTER_RULE } from './withdraw-rules';

/** The buying point's wallet tab: what it has earned by hauling, and what it has paid to sellers. */
export function CtrWalletScreen() {
  const t = useT();
  const { back } = useNav();
  const { balance, pendingPayout, lifetimeEarned, lifetimePaid, loading, error, retry } =
    useWallet();

  return (
    <Page title={t('Хэтэвч')} onBack={back}>
      <FrameScroll contentStyle={styles.content}>
        <Loaded loading={loading} error={error} onRetry={retry} color={CTR_ACCENT.fg}>
          <WalletBalanceCard
            accent={CTR_ACCENT}
            balance={balance}
            note={t('Хог ачуулсны орлого энд хуримтлагдана.')}
          >
            <WithdrawButton
              rule={CENTER_RULE}
              accent={CTR_ACCENT.fg}
              pendingText={`${fmtMnt(pendingPayout)} ${t('төлбөр хүлээгдэж байна')}`}
            />
            <Divider />
            <InfoRow
              label={t('Нийт хуримтлуулсан орлого')}
              value={fmtMnt(lifetimeEarned)}
              color={CTR_ACCENT.fg}
              valueStyle={styles.earned}
            />
          </WalletBalanceCard>
          <TotalPaid amountMnt={lifetimePaid} />
        </Loaded>
        <WalletLink title={t('Гүйцэтгэл харах')} href="/ctr/performance" pressedColor={TOKENS.bg}>
          <IconChevronRight size={17} color={TOKENS.inkSubtle} />
        </WalletLink>
      </FrameScroll>
    </Page>
  );
}

function TotalPaid({ amountMnt }: { amountMnt: number }) {
  const t = useT();

  return (
    <Card style={styles.paid}>
      <Text style={TYPE.muted}>{t('Нийт төлсөн дүн')}</Text>
      <Text style={styles.figure}>{fmtMnt(amountMnt)}</Text>
      <Text style={styles.explanation}>
        {t(
          'Ачилт бүр баталгаажихад та тушаагчийн мөнгийг платформоор дамжуулан төлдөг. Энэ бол нийт төлсөн дүн — таны зардал.',
        )}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, padding: SP.xl, paddingTop: SP.lg },
  earned: { fontSize: 14, fontWeight: '600' },
  paid: { gap: 6, padding: 18 },
  figure: { ...TYPE.kpi, color: CTR_ACCENT.fg },
  explanation: { ...TYPE.caption, lineHeight: 18 },
});
