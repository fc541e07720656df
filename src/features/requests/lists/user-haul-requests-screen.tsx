import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { roleAccent } from '@/design-system/theme';
import { useMyHaulOrders } from '@/domain/orders/queries';
import { Page } from '@/widgets/frames/page';

import type { RequesterRole } from '../requester-role';
import { HaulRequestCard } from './haul-request-card';
import { RequestList } from './request-list';

/** A household or an organisation follows its hauls, newest first. */
export function UserHaulRequestsScreen({ role = 'regular' }: { role?: RequesterRole }) {
  const t = useT();
  const { back } = useNav();
  const hauls = useMyHaulOrders();

  return (
    <Page title={t('Миний хог ачуулах хүсэлтүүд')} onBack={back}>
      <RequestList
        {...hauls}
        emptyText={t('Хог ачуулах хүсэлт алга байна.')}
        renderCard={(order) => <HaulRequestCard order={order} accent={roleAccent(role)} />}
      />
    </Page>
  );
}
