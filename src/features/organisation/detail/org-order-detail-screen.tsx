import { StyleSheet } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { shortId } from '@/core/format/short-id';
import { useT } from '@/core/language/use-t';
import { Loaded } from '@/design-system';
import { SP } from '@/design-system/theme';
import { useOrder } from '@/domain/orders/queries';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { Shell } from '@/widgets/frames/shell';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { ActionBar } from './action-bar';
import { ClaimSection } from './claim-section';
import { OrgOrderFeedbackCard } from './org-order-feedback-card';
import { OrderHeaderCard } from './order-header-card';
import { LocationSection } from './location-section';
import { MaterialsSection } from './materials-section';
import { RatingLink, WaitingNote } from './notes';
import { isFinished, showsClaimingCenter } from './order-stage';

/** One of the organisation's orders, followed live. */
export function OrgOrderDetailScreen({ orderId }: { orderId: string | undefined }) {
  const t = useT();
  const { order, loading, error, retry } = useOrder(orderId);

  if (!order) {
    return (
      <Shell role="org" showBack title={t('Захиалга')}>
        <Loaded loading={loading} error={unlessDenied(error)} onRetry={retry} placeholder={<></>}>
          <ShellEmptyState text={t('Захиалга олдсонгүй.')} />
        </Loaded>
      </Shell>
    );
  }

  return (
    <Shell
      role="org"
      showBack
      title={`${t('Захиалга')} ${shortId(order.orderId)}`}
      contentStyle={styles.body}
    >
      <Sections key={order.orderId} order={order} />
    </Shell>
  );
}

function Sections({ order }: { order: PickupOrder }) {
  const finished = isFinished(order);

  return (
    <>
      <OrderHeaderCard order={order} />
      {finished ? <OrgOrderFeedbackCard orderId={order.orderId} /> : null}
      <MaterialsSection rows={order.materials} />
      <LocationSection order={order} />
      {hasOrderStatus(order, 'open') ? <WaitingNote /> : null}
      {showsClaimingCenter(order) ? <ClaimSection order={order} /> : null}
      {finished && order.verificationId ? <RatingLink verifId={order.verificationId} /> : null}
      <ActionBar order={order} />
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.lg, padding: SP.xl },
});
