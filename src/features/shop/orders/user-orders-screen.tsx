import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Loaded, SkeletonCards } from '@/design-system';
import { SP } from '@/design-system/theme';
import { useMyProductOrders } from '@/domain/shop/queries';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { OrderCard } from './order-card';
import { useCancelOrder } from './use-cancel-order';

/** The account's shop orders, newest first. Rows once shown stay through a failed read. */
export function UserOrdersScreen() {
  const t = useT();
  const { back } = useNav();
  const { orders, loading, error, retry } = useMyProductOrders();
  const { cancellingId, requestCancel, dialog } = useCancelOrder();

  return (
    <Page title={t('Миний захиалга')} onBack={back}>
      <FrameList
        data={orders}
        keyExtractor={({ orderId }) => orderId}
        renderItem={({ item }) => (
          <OrderCard
            order={item}
            cancelling={item.orderId === cancellingId}
            onCancel={requestCancel}
          />
        )}
        initialNumToRender={5}
        ListEmptyComponent={
          <Loaded loading={loading} error={error} onRetry={retry} placeholder={<SkeletonCards />}>
            <ShellEmptyState text={t('Захиалга алга байна.')} />
          </Loaded>
        }
        contentStyle={styles.list}
      />
      {dialog}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: SP.lg },
});
