import { useMemo } from 'react';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { useMyPickupOrders } from '@/domain/orders/queries';
import { Page } from '@/widgets/frames/page';

import { RequestList } from './request-list';
import { SellRequestCard } from './sell-request-card';

/** A household follows its sell requests, newest first. */
export function UserSellRequestsScreen() {
  const t = useT();
  const { back } = useNav();
  const { orders, ...status } = useMyPickupOrders();
  const { matName } = useMaterialMap();
  const sales = useMemo(() => orders.filter(({ orderKind }) => orderKind === 'sell'), [orders]);

  return (
    <Page title={t('Миний зарах хүсэлтүүд')} onBack={back}>
      <RequestList
        {...status}
        orders={sales}
        emptyText={t('Зарах хүсэлт алга байна.')}
        renderCard={(order) => <SellRequestCard order={order} matName={matName} />}
      />
    </Page>
  );
}
