/*
 * Shows one claimed order as a card that opens on a tap: requester, amount, deadline, what it
 * waits for, location and next step. The parent supplies the order, the pricing, the clock and the
 * state of the settlement; the card itself remembers only whether it is open. The settlement link
 * drives two places that must agree, the amber pill worded by awaited and the buttons of
 * OrderActions.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { shortId } from '@/core/format/short-id';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { Card, HStack, IconChevronDown, IconMapPin, StatusPill, Tap } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import { orderAddressLine } from '@/domain/orders/area';
import { orderPoint } from '@/domain/orders/distance';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { formatWindow } from '@/domain/orders/windows';
import { DirectionsButton } from '@/widgets/maps/directions-button';

import { OrderAmount } from '../order/order-amount';
import { OrderHeading } from '../order/order-heading';
import { orderName, orderSubject } from '../order/order-texts';
import { RequesterAvatar } from '../order/requester-avatar';
import type { OrderPricing } from '../order/use-order-pricing';
import { deadlineNotice } from './deadline-notice';
import { OrderActions } from './order-actions';
import { OrderDetails } from './order-details';

interface ActiveOrderCardProps {
  order: PickupOrder;
  pricing: OrderPricing;
  /**
   * The current time comes from the parent, so the deadline pill moves on only when a new value is
   * passed.
   */
  now: number;
  /**
   * The screen of the order's settlement, while that waits for the buying point's payment; null if
   * it does not, undefined until that is known.
   */
  payHref: string | null | undefined;
}

/** What the order waits for. */
function awaited({ order, payHref }: ActiveOrderCardProps, t: Translate): string | null {
  // A payment due from the buying point comes first, whatever the order's status says.
  if (payHref) return t('Таны төлбөр хүлээгдэж байна');
  if (!hasOrderStatus(order, 'awaiting_verification')) return null;
  // Null means that no payment is due, so the order waits for the requester's confirmation.
  // Undefined means that this is still unknown, and the ellipsis avoids naming the wrong side. For
  // an order in any other status an undefined payHref shows no pill at all.
  return payHref === null ? t('Захиалагчийн баталгаажуулалт хүлээж байна') : '…';
}

/** An order in hand: how it stands, its details on request, and its next step. */
export const ActiveOrderCard = memo(function ActiveOrderCard(props: ActiveOrderCardProps) {
  // Since memo compares props shallowly, the card renders again only when one of them changes
  // identity. A parent that builds a new pricing object on each render would undo that for the
  // whole list.
  const { order, pricing, now, payHref } = props;
  const t = useT();
  const [expanded, setExpanded] = useState(false);
  // Only the first preferred window appears in the caption; with an empty list this is undefined
  // and no window is formatted.
  const [firstWindow] = order.preferredWindows;
  const deadline = deadlineNotice(order, now, t);
  const waitingFor = awaited(props, t);
  const place = orderPoint(order);
  // Used twice: beside the pin, and in the heading when the order has no address line. Four
  // decimals are kept, so 12.345678 reads as 12.3457. Without a point the text says that the
  // location is unknown, and the directions button is left out.
  const coordinates = place
    ? `${place.lat.toFixed(4)}, ${place.lng.toFixed(4)}`
    : t('Байршил тодорхойгүй');

  // The outer group carries the order's name for screen readers, so the buttons inside are heard
  // as belonging to it. Only the header row toggles the card; the directions and the actions lie
  // outside that Tap, so pressing them does not open or close it. OrderDetails is mounted only
  // while the card is open.
  return (
    <View role="group" aria-label={orderName(order, t)}>
      <Card style={styles.card}>
        <Tap aria-expanded={expanded} onPress={() => setExpanded(!expanded)} style={styles.header}>
          <RequesterAvatar order={order} size={40} />
          <OrderHeading order={order} detail={orderAddressLine(order) || coordinates} />
          <OrderAmount amount={pricing.est(order)} haul={isHaul(order)} />
          <View style={expanded ? styles.turned : undefined}>
            <IconChevronDown size={16} color={TOKENS.inkSubtle} />
          </View>
        </Tap>
        <Text style={TYPE.caption}>
          {dotted(
            shortId(order.orderId),
            orderSubject(order, t),
            firstWindow && formatWindow(firstWindow),
          )}
        </Text>
        {deadline ? (
          <StatusPill dot tone={deadline.tone} style={styles.pill}>
            {deadline.text}
          </StatusPill>
        ) : null}
        {waitingFor ? (
          <StatusPill dot tone="amber" style={styles.pill}>
            {waitingFor}
          </StatusPill>
        ) : null}
        {expanded ? <OrderDetails order={order} pricing={pricing} /> : null}
        <HStack gap={6}>
          <IconMapPin size={14} color={TOKENS.inkSubtle} />
          <Text style={styles.coordinates}>{coordinates}</Text>
          {place ? <DirectionsButton {...place} accent={CTR_ACCENT.fg} /> : null}
        </HStack>
        <OrderActions order={order} payHref={payHref} />
      </Card>
    </View>
  );
});

/**
 * The pill aligns to the start so that it is as wide as its text instead of stretching across the
 * card, and maxWidth keeps a long notice within it.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: SP.sm },
  turned: { transform: [{ rotate: '180deg' }] },
  pill: { alignSelf: 'flex-start', maxWidth: '100%' },
  coordinates: { ...TYPE.caption, flex: 1 },
});
