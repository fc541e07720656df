import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useRefreshing } from '@/core/use-refreshing';
import { SP, TOKENS } from '@/design-system/theme';
import { DIRECTORY_PATHS } from '@/domain/centers/directory-paths';
import { CentersPreview } from '@/widgets/centers/centers-preview';
import { BrandHeader } from '@/widgets/frames/brand-header';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { OfflineBanner } from '@/widgets/frames/offline-banner';
import { BelowTheFold } from '@/widgets/home/below-the-fold';
import { HomeBanner } from '@/widgets/home/home-banner';
import { HomeServices } from '@/widgets/home/home-services';
import { LinkedHeader } from '@/widgets/home/linked-header';
import { RateTicker } from '@/widgets/home/rate-ticker';
import { RecentActivity } from '@/widgets/home/recent-activity';
import { RoleTour } from '@/widgets/home/role-tour';
import { USER_SERVICES } from '@/widgets/home/service-tiles';
import { ShopSection } from '@/widgets/home/shop-section';
import { IntroVideoCard } from '@/widgets/media/intro-video-card';

/** The household's first tab. */
export function UserHomeScreen() {
  const t = useT();
  const refresh = useRefreshing();

  return (
    <View style={styles.page}>
      <BrandHeader role="user" points />
      <OfflineBanner />
      <FrameScroll accentRole="user" contentStyle={styles.content} {...refresh}>
        <RoleTour role="user" />
        <HomeBanner />
        <RateTicker role="user" />
        <HomeServices
          tiles={USER_SERVICES}
          tourText={t(
            'Дахивар тушаах, хог ачуулах, оноо, түүх — бүх үйлчилгээ эндээс нэг товшилтод.',
          )}
        />
        <BelowTheFold>
          <RecentActivity role="user" />
          <IntroVideoCard audience="regular" />
          <ShopSection role="user" />
          <LinkedHeader
            title={t('Ойролцоох цэгүүд')}
            label={t('Бүгдийг')}
            href={DIRECTORY_PATHS.regular.list}
          />
          <View style={styles.centers}>
            <CentersPreview limit={3} />
          </View>
        </BelowTheFold>
      </FrameScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
  content: { paddingBottom: SP.xxl },
  centers: { paddingHorizontal: SP.xl },
});
