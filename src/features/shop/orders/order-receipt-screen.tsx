import { StyleSheet, Text } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useParam } from '@/core/navigation/use-param';
import { Card, Loaded, SkeletonList } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { useProductOrder } from '@/domain/shop/queries';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { OrderSummary } from './order-summary';

/** The receipt of the order that the path's `orderId` names, following its status live. */
export function OrderReceiptScreen() {
  const t = useT();
  const { back } = useNav();
  const { order, loading, error, retry } = useProductOrder(useParam('orderId'));

  return (
    <Page title={t('Захиалгын баримт')} onBack={back}>
      <FrameScroll contentStyle={styles.content}>
        <Loaded
          loading={loading}
          error={unlessDenied(error)}
          onRetry={retry}
          placeholder={<SkeletonList />}
        >
          {order ? (
            <Card style={styles.receipt}>
              <OrderSummary order={order} money={fmtMnt} />
              <Text style={styles.footer}>{t('Энэ бол цахим баримт юм.')}</Text>
            </Card>
          ) : (
            <ShellEmptyState text={t('Захиалга олдсонгүй.')} />
          )}
        </Loaded>
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: SP.lg },
  receipt: { marginHorizontal: SP.lg },
  footer: { ...TYPE.eyebrow, marginTop: SP.md, textAlign: 'center' },
});
