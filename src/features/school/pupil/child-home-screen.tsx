import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useRefreshing } from '@/core/use-refreshing';
import { Card, IconBadge, IconChevronRight, IconQr, Loader, Tap } from '@/design-system';
import { PUPIL_ACCENT, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { formatChildCode } from '@/domain/school/child-qr';
import { useMyHandins } from '@/domain/school/queries';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';
import { Shell } from '@/widgets/frames/shell';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { BannerArt } from '@/widgets/home/banner-surface';
import { HeroBanner } from '@/widgets/home/hero-banner';
import { LinkedHeader } from '@/widgets/home/linked-header';
import { RateTicker } from '@/widgets/home/rate-ticker';
import { ServiceGrid } from '@/widgets/home/service-grid';
import { CHILD_SERVICES } from '@/widgets/home/service-tiles';
import { ShopSection } from '@/widgets/home/shop-section';
import { schoolStyles } from '@/widgets/school/styles';

import { PupilHandinRow } from './pupil-handin-row';
import { PupilTotals } from './pupil-totals';
import { useOwnCode } from './use-own-code';

const LATEST_COUNT = 5;

/** The pupil's first tab. */
export function ChildHomeScreen() {
  const t = useT();
  const refresh = useRefreshing();

  return (
    <Shell role="child" showHeader contentStyle={styles.content} {...refresh}>
      <HeroBanner
        title={t('Дахивраа мөнгө болгоорой')}
        text={t(
          'Эвдэрсэн утас, шилэн сав, хуванцар саваа сургууль дээрээ тушаагаад мөнгөө шууд аваарай.',
        )}
        art={<BannerArt size={92} />}
        minHeight={124}
        style={styles.inset}
      />
      <RateTicker role="child" />
      <View style={[styles.inset, styles.cards]}>
        <QrCard />
        <PupilTotals withPoints />
      </View>
      <ServiceGrid tiles={CHILD_SERVICES} />
      <LinkedHeader title={t('Сүүлийн тушаалт')} label={t('Бүгд')} href="/child/history" />
      <View style={styles.inset}>
        <Card flush>
          <LatestHandins />
        </Card>
      </View>
      <ShopSection role="child" />
    </Shell>
  );
}

function QrCard() {
  const t = useT();
  const { go } = useNav();
  const { code } = useOwnCode();

  return (
    <Tap
      testID="child-qr-card"
      aria-label={t('Миний QR')}
      pressedOpacity={0.9}
      onPress={() => go('/child/qr')}
      style={[schoolStyles.row, styles.qrCard]}
    >
      <IconBadge icon={IconQr} accent={PUPIL_ACCENT} size={48} radius={RADIUS.md} />
      <View style={schoolStyles.column}>
        <Text style={schoolStyles.title}>{t('Миний QR')}</Text>
        <Text numberOfLines={2} style={schoolStyles.detail}>
          {code
            ? `${t('Хувийн код')}: ${formatChildCode(code)}`
            : t('Сургууль дээр энэ кодоо үзүүлнэ.')}
        </Text>
      </View>
      <IconChevronRight size={18} color={PUPIL_ACCENT.fg} />
    </Tap>
  );
}

function LatestHandins() {
  const t = useT();
  const { handins, loading, error } = useMyHandins(LATEST_COUNT);

  if (handins.length > 0) {
    return handins.map((handin, index) => (
      <PupilHandinRow key={handin.handinId} handin={handin} first={index === 0} />
    ));
  }
  if (error) return <ReadFailedNote />;
  if (loading) return <Loader role="child" style={schoolStyles.cardLoader} />;
  return (
    <ShellEmptyState text={t('Тушаалт хараахан алга. Сургууль дээрээ дахивраа авчираарай.')} />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: SP.lg, paddingBottom: SP.xxl },
  inset: { marginHorizontal: SP.xl },
  cards: { gap: SP.md, marginTop: SP.md, marginBottom: SP.lg },
  qrCard: {
    borderRadius: RADIUS.lg,
    borderWidth: 1,
    borderColor: PUPIL_ACCENT.fg,
    backgroundColor: TOKENS.card,
  },
});
