import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { shortId } from '@/core/format/short-id';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { TYPE } from '@/design-system/theme';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { producerKindShort, producerName } from '@/domain/orders/requester';

import { HaulBadge } from './haul-badge';

interface OrderHeadingProps {
  order: PickupOrder;
  /** The muted line under the name. */
  detail: string;
  /** Follows the haul badge. */
  badge?: ReactNode;
  /** Rendered under the detail line. */
  children?: ReactNode;
}

/** The middle of an order's row: who asked, its badges, and one line about it. */
export function OrderHeading({ order, detail, badge, children }: OrderHeadingProps) {
  const t = useT();
  const kind = producerKindShort(order);

  return (
    <View style={styles.column}>
      {/* The line wraps, or on a narrow phone the badges would leave no room for the name. */}
      <HStack wrap style={styles.firstLine}>
        <Text numberOfLines={1} style={styles.name}>
          {producerName(order) || shortId(order.orderId)}
        </Text>
        {kind ? <Text style={TYPE.hint}>{t(kind)}</Text> : null}
        {isHaul(order) ? <HaulBadge /> : null}
        {badge}
      </HStack>
      <Text numberOfLines={1} style={TYPE.mutedSm}>
        {detail}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 3 },
  firstLine: { columnGap: 6, rowGap: 3 },
  name: { ...TYPE.headingSm, maxWidth: '100%' },
});
