import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { Card, Loaded, SkeletonCards } from '@/design-system';
import { SP } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { FrameList } from '@/widgets/frames/frame-list';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

interface RequestListProps extends ReadStatus {
  orders: readonly PickupOrder[];
  emptyText: string;
  renderCard: (order: PickupOrder) => ReactElement;
}

/** A requester's orders as cards, or their loading, error or empty state. */
export function RequestList({
  orders,
  loading,
  error,
  retry,
  emptyText,
  renderCard,
}: RequestListProps) {
  return (
    <FrameList
      data={orders}
      keyExtractor={(order) => order.orderId}
      renderItem={({ item }) => renderCard(item)}
      contentStyle={styles.cards}
      ListEmptyComponent={
        <Loaded
          loading={loading}
          error={error}
          onRetry={retry}
          placeholder={<SkeletonCards count={2} />}
        >
          <Card>
            <ShellEmptyState text={emptyText} />
          </Card>
        </Loaded>
      }
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, padding: SP.xl },
});
