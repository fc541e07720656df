import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fmtMntAfter } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, IconChevronRight, IconReceipt, SecondaryButton, Tap } from '@/design-system';
import { SP, TOKENS, TYPE, useChromeRole, useRoleAccent } from '@/design-system/theme';
import type { ProductOrder } from '@/domain/shop/records';

import { receiptHref } from '../paths';
import { OrderSummary } from './order-summary';

interface OrderCardProps {
  order: ProductOrder;
  cancelling: boolean;
  onCancel: (order: ProductOrder) => void;
}

/** One order in the buyer's list; an unpaid one can be cancelled. */
export const OrderCard = memo(function OrderCard({ order, cancelling, onCancel }: OrderCardProps) {
  const t = useT();

  return (
    <Card style={styles.card}>
      <OrderSummary order={order} money={fmtMntAfter} />
      {order.status === 'pending_payment' ? (
        <SecondaryButton
          size="md"
          tone="red"
          busy={cancelling}
          busyLabel={t('Цуцалж байна…')}
          onPress={() => onCancel(order)}
        >
          {t('Захиалга цуцлах')}
        </SecondaryButton>
      ) : null}
      <ReceiptLink orderId={order.orderId} />
    </Card>
  );
});

function ReceiptLink({ orderId }: { orderId: string }) {
  const t = useT();
  const { go } = useNav();
  const role = useChromeRole();
  const { fg } = useRoleAccent();

  return (
    <Tap pressedOpacity={0.6} onPress={() => go(receiptHref(role, orderId))} style={styles.link}>
      <IconReceipt size={16} color={fg} />
      <Text style={[styles.linkLabel, { color: fg }]}>{t('Баримт харах')}</Text>
      <IconChevronRight size={16} color={fg} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: SP.md, paddingBottom: 0 },
  link: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.sm,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
  linkLabel: { ...TYPE.strongSm, flex: 1 },
});
