import { StyleSheet, View } from 'react-native';

import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useRefreshing } from '@/core/use-refreshing';
import { SP } from '@/design-system/theme';
import { DIRECTORY_PATHS } from '@/domain/centers/directory-paths';
import { useMyPickupOrders } from '@/domain/orders/queries';
import type { PickupOrder } from '@/domain/orders/records';
import { isOrderClosed } from '@/domain/orders/status';
import { CentersPreview } from '@/widgets/centers/centers-preview';
import { Shell } from '@/widgets/frames/shell';
import { BelowTheFold } from '@/widgets/home/below-the-fold';
import { HomeBanner } from '@/widgets/home/home-banner';
import { HomeServices } from '@/widgets/home/home-services';
import { LinkedHeader } from '@/widgets/home/linked-header';
import { RateTicker } from '@/widgets/home/rate-ticker';
import { RecentActivity } from '@/widgets/home/recent-activity';
import { RoleTour } from '@/widgets/home/role-tour';
import { ORG_SERVICES } from '@/widgets/home/service-tiles';
import { ShopSection } from '@/widgets/home/shop-section';
import { IntroVideoCard } from '@/widgets/media/intro-video-card';
import { TourStep } from '@/widgets/tour/tour-step';

import { OrgOrderCard } from './org-order-card';
import { OrgPlanStrip } from './org-plan-strip';
import { useOrderCatalogue } from './use-order-catalogue';

const MOST_ORDER_CARDS = 3;

/** An organisation's first screen. */
export function OrgHomeScreen() {
  const t = useT();
  const { profile: account } = useUserProfile();
  const { orders, retry } = useMyPickupOrders();
  const refresh = useRefreshing(async () => retry());
  const active = orders.filter((order) => !isOrderClosed(order.status));

  return (
    <Shell role="org" showHeader {...refresh} contentStyle={styles.body}>
      <RoleTour role="org" />
      <HomeBanner />
      <RateTicker role="org" />
      <OrgPlanStrip style={styles.strip} />
      <HomeServices
        tiles={ORG_SERVICES}
        tourText={t(
          'Байгууллагынхаа дахивраа тушаах, хог ачуулах хүсэлтээ болон бусад үйлчилгээг эндээс нээнэ.',
        )}
      />
      {active.length > 0 ? <ActiveOrders orders={active.slice(0, MOST_ORDER_CARDS)} /> : null}
      <BelowTheFold>
        <RecentActivity role="org" />
        <IntroVideoCard audience={account?.profile.orgType === 'soh' ? 'soh' : 'org'} />
        <ShopSection role="org" />
        <LinkedHeader
          title={t('Дахивар нөөцийн цэг')}
          label={t('Бүгд')}
          href={DIRECTORY_PATHS.org.list}
        />
        <View style={styles.section}>
          <CentersPreview role="org" />
        </View>
      </BelowTheFold>
    </Shell>
  );
}

function ActiveOrders({ orders }: { orders: readonly PickupOrder[] }) {
  const t = useT();
  const catalogue = useOrderCatalogue();

  return (
    <>
      <LinkedHeader title={t('Идэвхтэй захиалга')} label={t('Бүгд')} href="/org/orders" />
      <TourStep
        name="orders"
        order={2}
        text={t('Идэвхтэй захиалгуудынхаа явцыг эндээс шууд харж, хяналтдаа байлга.')}
      >
        <View style={styles.section}>
          {orders.map((order) => (
            <OrgOrderCard key={order.orderId} order={order} catalogue={catalogue} />
          ))}
        </View>
      </TourStep>
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: SP.xxl },
  strip: { marginTop: SP.md, marginHorizontal: SP.xl },
  section: { gap: 10, paddingHorizontal: SP.xl },
});
