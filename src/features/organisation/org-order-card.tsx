import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtMntTight } from '@/core/format/numbers';
import { shortId } from '@/core/format/short-id';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useNow } from '@/core/use-now';
import {
  Avatar,
  Card,
  Divider,
  Dot,
  HStack,
  IconCalendar,
  IconPackage,
  IconStar,
} from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import { orgOrderHref } from '@/domain/orders/links';
import type { PickupOrder } from '@/domain/orders/records';
import { formatWindow } from '@/domain/orders/windows';
import { OrderStatusPill } from '@/widgets/orders/order-status-pill';

import type { OrderCatalogue } from './use-order-catalogue';

interface OrgOrderCardProps {
  order: PickupOrder;
  catalogue: OrderCatalogue;
  /** The tighter form of long lists, with the materials cut to one line. */
  dense?: boolean;
}

/** One order in brief; a press opens its page. */
export const OrgOrderCard = memo(function OrgOrderCard({
  order,
  catalogue,
  dense,
}: OrgOrderCardProps) {
  const t = useT();
  const { go } = useNav();
  const names = order.materials.map(({ materialId }) => catalogue.matName(materialId));

  return (
    <Card onPress={() => go(orgOrderHref(order.orderId))} style={styles.card}>
      <View>
        <HStack gap={SP.sm} justify="space-between">
          <Text style={TYPE.eyebrow}>{shortId(order.orderId)}</Text>
          <OrderStatusPill status={order.status} showUnknown />
        </HStack>
        <Text numberOfLines={dense ? 1 : undefined} style={styles.title}>
          {names.join(' • ') || t('Захиалга')}
        </Text>
      </View>
      <MetaLine order={order} estMnt={catalogue.estMnt(order)} />
      <CenterLine order={order} avatarSize={dense ? 22 : 24} />
    </Card>
  );
});

function MetaLine({ order, estMnt }: { order: PickupOrder; estMnt: number }) {
  const t = useT();
  const now = useNow();
  const [first] = order.preferredWindows;
  const dot = <Dot size={3} color={TOKENS.inkSubtle} />;

  return (
    <HStack wrap gap={6}>
      <IconCalendar size={13} color={TOKENS.inkMuted} />
      <Text style={TYPE.caption}>{first ? formatWindow(first, now) : t('Цаг тохироогүй')}</Text>
      {dot}
      <IconPackage size={13} color={TOKENS.inkMuted} />
      <Text style={TYPE.caption}>{`${order.materials.length} ${t('төрөл')}`}</Text>
      {estMnt > 0 ? (
        <HStack gap={6}>
          {dot}
          <Text style={styles.estimate}>{`~${fmtMntTight(estMnt)}`}</Text>
        </HStack>
      ) : null}
    </HStack>
  );
}

function CenterLine({ order, avatarSize }: { order: PickupOrder; avatarSize: number }) {
  const { claimedByCenterName: name, claimedByCenterRating: rating } = order;
  if (!name) return null;

  return (
    <>
      <Divider />
      <HStack gap={SP.sm}>
        <Avatar initials={name.slice(0, 2)} size={avatarSize} />
        <Text numberOfLines={1} style={styles.center}>
          {name}
        </Text>
        {rating === undefined ? null : (
          <HStack gap={3}>
            <IconStar size={12} color={TOKENS.amber} fill={TOKENS.amber} />
            <Text style={TYPE.caption}>{rating.toFixed(1)}</Text>
          </HStack>
        )}
      </HStack>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  title: { ...TYPE.headingSm, marginTop: 2, letterSpacing: -0.2 },
  estimate: { ...TYPE.boldSm, color: TOKENS.price },
  center: { ...TYPE.mediumXs, flexShrink: 1 },
});
