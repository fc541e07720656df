/*
 * Puts together the home screen from shared widgets and two sections about the centre's own jobs
 * and route. The screen itself reads the account, for the buy list's subtitle, and the centre's
 * jobs, which it passes on to the waiting section together with the state of their read.
 */
import { StyleSheet } from 'react-native';

import { dayKey } from '@/core/format/calendar';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { useRefreshing } from '@/core/use-refreshing';
import { SP } from '@/design-system/theme';
import { useMyCenterJobs } from '@/domain/orders/queries';
import { CtrShell } from '@/widgets/frames/shell';
import { BelowTheFold } from '@/widgets/home/below-the-fold';
import { HomeBanner } from '@/widgets/home/home-banner';
import { HomeServices } from '@/widgets/home/home-services';
import { RateTicker } from '@/widgets/home/rate-ticker';
import { RecentActivity } from '@/widgets/home/recent-activity';
import { RoleTour } from '@/widgets/home/role-tour';
import { CTR_SERVICES } from '@/widgets/home/service-tiles';
import { ShopSection } from '@/widgets/home/shop-section';
import { IntroVideoCard } from '@/widgets/media/intro-video-card';

import { TodaysRoute } from './todays-route';
import { WaitingJobs } from './waiting-jobs';

/** A buying point's first screen. */
export function CtrHomeScreen() {
  const t = useT();
  // Both job sections get this one key, so they agree on which day is today.
  const today = dayKey(useNow());
  const { profile: account } = useUserProfile();
  // A missing account, a missing list and an empty list all count as 0; the tile below tells the
  // first case apart.
  const kinds = account?.profile.buyList?.length ?? 0;
  const buyList = kinds > 0 ? `${kinds} ${t('төрөл', kinds)}` : t('Тохируулаагүй');
  const { jobs, ...read } = useMyCenterJobs();
  // The screen's refresh retries the read of the jobs; the async wrapper makes sure that a promise
  // is returned.
  const refresh = useRefreshing(async () => read.retry());

  // Until there is an account the subtitle is "…", so that an unread buy list is not shown as one
  // that was never set up.
  return (
    <CtrShell showHeader {...refresh} contentStyle={styles.body}>
      <RoleTour role="ctr" />
      <HomeBanner />
      <RateTicker role="ctr" />
      <HomeServices
        tiles={CTR_SERVICES}
        subtitles={{ buylist: account ? buyList : '…' }}
        tourText={t(
          'Цэг дээр ирсэн дахиврыг бүртгэх, хаягаар очиж авах, маршрут төлөвлөх зэрэг бүх үйлчилгээ энд байна.',
        )}
      />
      <BelowTheFold>
        <WaitingJobs jobs={jobs} read={read} today={today} />
        <TodaysRoute today={today} />
        <RecentActivity role="ctr" />
        <IntroVideoCard audience="center" />
        <ShopSection role="ctr" />
      </BelowTheFold>
    </CtrShell>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: SP.xxl },
});
