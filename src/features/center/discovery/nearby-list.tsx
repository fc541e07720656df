import { StyleSheet } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { Loaded } from '@/design-system';
import { CTR_ACCENT, SP } from '@/design-system/theme';
import type { NearbyOrder } from '@/domain/orders/distance';
import { FrameList } from '@/widgets/frames/frame-list';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import type { OrderPricing } from '../order/use-order-pricing';
import { NearbyRow } from './nearby-row';

interface NearbyListProps {
  /** Every open order, and how its read stands. */
  open: ReadStatus & { orders: readonly NearbyOrder[] };
  /** Those that pass the search and the filter. */
  shown: readonly NearbyOrder[];
  pricing: OrderPricing;
  compact?: boolean;
}

/** In screenfuls. Open orders are unlimited, so only rows near the viewport are rendered. */
const RENDER_WINDOW = 5;

/** The rows of the discovery screen, under the map or by themselves. */
export function NearbyList({ open, shown, pricing, compact = false }: NearbyListProps) {
  const uid = useUid();

  return (
    <FrameList
      data={shown}
      keyExtractor={(order) => order.orderId}
      renderItem={({ item }) => (
        <NearbyRow
          order={item}
          pricing={pricing}
          preferred={Boolean(uid) && item.preferredCenterId === uid}
          compact={compact}
        />
      )}
      ListEmptyComponent={<NoNearbyOrders open={open} />}
      windowSize={RENDER_WINDOW}
      contentStyle={styles.content}
    />
  );
}

function NoNearbyOrders({ open }: Pick<NearbyListProps, 'open'>) {
  const t = useT();

  if (open.orders.length > 0) {
    return <ShellEmptyState text={t('Хайлт, шүүлтүүрт тохирох захиалга алга.')} />;
  }
  return (
    <Loaded loading={open.loading} error={open.error} onRetry={open.retry} color={CTR_ACCENT.fg}>
      <ShellEmptyState text={t('Одоогоор авах захиалга алга.')} />
    </Loaded>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SP.lg, paddingBottom: SP.lg },
});
