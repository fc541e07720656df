import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { orderAddressLine } from '@/domain/orders/area';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { OrderStatusPill } from '@/widgets/orders/order-status-pill';

import { OrderAmount } from '../order/order-amount';
import { OrderHeading } from '../order/order-heading';
import { orderSubject } from '../order/order-texts';
import { RequesterAvatar } from '../order/requester-avatar';
import type { OrderPricing } from '../order/use-order-pricing';

interface CompactOrderRowProps {
  order: PickupOrder;
  /** Adds the estimate, and names the materials instead of counting them. */
  pricing?: OrderPricing;
}

/** An order with its status, to be read and not acted on. */
export const CompactOrderRow = memo(function CompactOrderRow(props: CompactOrderRowProps) {
  const { order, pricing } = props;
  const t = useT();

  return (
    <HStack gap={10} style={styles.row}>
      <RequesterAvatar order={order} size={36} />
      <OrderHeading
        order={order}
        detail={dotted(orderSubject(order, t, pricing?.matName), orderAddressLine(order))}
      >
        <HStack>
          <OrderStatusPill status={order.status} />
        </HStack>
      </OrderHeading>
      {pricing ? <OrderAmount amount={pricing.est(order)} haul={isHaul(order)} /> : null}
    </HStack>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    padding: SP.md,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
});
