/*
 * Turns one open order into a pressable row. The list that renders it passes the order, the shared
 * pricing and two flags, one adding a badge and the other choosing between a tight row and a card.
 * Area, distance and subject are joined into a single detail line, while the amount comes from the
 * pricing's estimate and is formatted by whether the order is a haul.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntAfter, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconChevronRight, IconMapPin, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { orderAreaLabel } from '@/domain/orders/area';
import type { NearbyOrder } from '@/domain/orders/distance';
import { isHaul } from '@/domain/orders/haul';

import { Tag } from '../display/tag';
import { OrderAmount } from '../order/order-amount';
import { OrderHeading } from '../order/order-heading';
import { claimHref } from '../order/order-links';
import { orderSubject } from '../order/order-texts';
import { RequesterAvatar } from '../order/requester-avatar';
import type { OrderPricing } from '../order/use-order-pricing';

interface NearbyRowProps {
  order: NearbyOrder;
  pricing: OrderPricing;
  /** The requester asked for this buying point. */
  preferred: boolean;
  /**
   * True while the rows lie in the map's sheet: a smaller avatar, a hairline above instead of a
   * card, and no chevron.
   */
  compact: boolean;
}

const unrounded = (amount: number) => `${groupDigits(amount)}₮`;

/** An open order in the discovery list; a press opens its claim screen. */
export const NearbyRow = memo(function NearbyRow(props: NearbyRowProps) {
  // Under memo, a row skips rendering only while each prop keeps its identity, so a new pricing
  // object renders every mounted row again.
  const { order, pricing, preferred, compact } = props;
  const t = useT();
  const { go } = useNav();
  const haul = isHaul(order);

  // The distance keeps one decimal, so 1.26 reads as 1.3 and 0.04 as 0.0.
  return (
    <Tap
      onPress={() => go(claimHref(order.orderId))}
      style={[styles.row, compact ? styles.compact : styles.full]}
    >
      <RequesterAvatar order={order} size={compact ? 32 : 40} />
      <OrderHeading
        order={order}
        badge={preferred ? <PreferredBadge /> : null}
        detail={dotted(
          orderAreaLabel(order, { short: true }),
          `${order.distanceKm.toFixed(1)} км`,
          orderSubject(order, t, pricing.matName),
        )}
      />
      <OrderAmount
        amount={pricing.est(order)}
        haul={haul}
        format={haul ? fmtMntAfter : unrounded}
      />
      {compact ? null : <IconChevronRight size={16} color={TOKENS.inkSubtle} />}
    </Tap>
  );
});

/**
 * Translates its own text, so that hook runs only for rows that carry the badge.
 */
function PreferredBadge() {
  const t = useT();

  return (
    <Tag tone={CTR_ACCENT} icon={IconMapPin}>
      {t('Танайхыг хүссэн')}
    </Tag>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SP.sm },
  compact: {
    minHeight: 56,
    paddingVertical: SP.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: TOKENS.hairline,
  },
  full: {
    minHeight: 72,
    marginBottom: SP.sm,
    paddingVertical: SP.md,
    paddingHorizontal: 10,
    borderRadius: RADIUS.lg,
    backgroundColor: TOKENS.card,
  },
});
