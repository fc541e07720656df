import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import {
  Card,
  HStack,
  IconAlertTriangle,
  IconClock,
  IconExternal,
  IconPlus,
  IconX,
  NumberDisc,
  PrimaryButton,
  SecondaryButton,
} from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { openDirections } from '@/domain/addresses/maps-links';
import { orderPoint } from '@/domain/orders/distance';
import {
  centerKnowsAnyPrice,
  orderValueForCenter,
  type CenterPrices,
} from '@/domain/orders/prices';
import type { PickupOrder } from '@/domain/orders/records';
import { producerLabel } from '@/domain/orders/requester';
import { useCenterPrices } from '@/domain/orders/use-center-prices';

import { Tag } from '../display/tag';
import { firstWindowText, orderName, orderTitle } from '../order/order-texts';

interface OrderCardProps {
  order: PickupOrder;
  variant: 'assigned' | 'unassigned';
  /** The order is being put on the route. */
  busy?: boolean;
  /** Takes an assigned order off the route, or puts an unassigned one on it. */
  onMove: () => void;
}

const worth = (rows: PickupOrder['materials'], { rates, ownPrices }: CenterPrices) =>
  centerKnowsAnyPrice(rows, rates, ownPrices)
    ? fmtMnt(orderValueForCenter(rows, rates, ownPrices))
    : '—';

/** An order in one of the planner's lists. */
export function OrderCard(props: OrderCardProps) {
  const t = useT();
  const { prices } = useCenterPrices();
  const { order, variant } = props;
  const { materials, routeEtaClock, routeLegDistanceKm: legKm } = order;
  const place = variant === 'assigned' ? order.routeSequence : undefined;
  const name = orderName(order, t);

  return (
    <View role="group" aria-label={name}>
      <Card style={styles.card}>
        <HStack gap={10}>
          {place === undefined ? null : (
            <NumberDisc color={TOKENS.onBrand} fill={TOKENS.ink}>
              {place}
            </NumberDisc>
          )}
          <View style={styles.wide}>
            <Text numberOfLines={1} style={TYPE.strong}>
              {orderTitle(order)}
            </Text>
            <Text style={TYPE.caption}>{producerLabel(order) ? name : t('Захиалга')}</Text>
          </View>
          <Text style={TYPE.strong}>{prices ? worth(materials, prices) : '…'}</Text>
        </HStack>
        <Text style={TYPE.caption}>
          {dotted(`${materials.length} ${t('төрөл', materials.length)}`, firstWindowText(order, t))}
        </Text>
        {order.hasOpenIssue ? (
          <Tag tone={TONES.amber} icon={IconAlertTriangle}>
            {t('Захиалагч асуудал мэдэгдсэн')}
          </Tag>
        ) : null}
        {place !== undefined && routeEtaClock ? (
          <HStack gap={6}>
            <IconClock size={14} color={CTR_ACCENT.fg} />
            <Text style={styles.arrival}>
              {dotted(`${t('Ирэх')} ~${routeEtaClock}`, legKm === undefined ? '' : `${legKm} км`)}
            </Text>
          </HStack>
        ) : null}
        <Buttons {...props} />
      </Card>
    </View>
  );
}

function Buttons({ order, variant, busy, onMove }: OrderCardProps) {
  const t = useT();
  const point = orderPoint(order);

  return (
    <HStack gap={SP.sm}>
      <View style={styles.wide}>
        {variant === 'assigned' ? (
          <SecondaryButton
            size="sm"
            leadingIcon={<IconX size={15} color={TOKENS.ink} />}
            onPress={onMove}
          >
            {t('Хасах')}
          </SecondaryButton>
        ) : (
          <PrimaryButton
            size="sm"
            accent={CTR_ACCENT.fg}
            leadingIcon={<IconPlus size={15} color={TOKENS.onBrand} />}
            disabled={busy}
            onPress={onMove}
          >
            {t('Энэ машинд оруулах')}
          </PrimaryButton>
        )}
      </View>
      <SecondaryButton
        size="sm"
        leadingIcon={<IconExternal size={15} color={TOKENS.ink} />}
        onPress={() => point && openDirections(point.lat, point.lng)}
        style={styles.directions}
      >
        {t('Очих')}
      </SecondaryButton>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  wide: { flex: 1 },
  arrival: { ...TYPE.tagLg, color: CTR_ACCENT.fg },
  directions: { width: 'auto', paddingHorizontal: 10 },
});
