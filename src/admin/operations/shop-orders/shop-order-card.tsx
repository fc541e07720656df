/*
 * Draws one shop order: a short id and status on top, then the buyer, the items, the way of
 * handing over and the totals. The fulfil button appears only while the status is 'paid', and
 * pressing it hands the whole order to `onFulfil`. Amounts come from the order as stored, apart
 * from the price of each item line, which is worked out here.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, InboxCard, TEXT } from '@/admin/kit';
import { dottedDateTime } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import { fmtMnt, MINUS } from '@/core/format/numbers';
import { shortId } from '@/core/format/short-id';
import { useT } from '@/core/language/use-t';
import { HStack, IconCheck } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import type { ProductOrder } from '@/domain/shop/records';

import { shopOrderLook } from './shop-order-rules';

interface ShopOrderCardProps {
  order: ProductOrder;
  busy: boolean;
  onFulfil: (order: ProductOrder) => void;
}

/**
 * `memo` skips a card whose props are unchanged. That helps only while `onFulfil` stays the same
 * function between renders.
 */
export const ShopOrderCard = memo(function ShopOrderCard({
  order,
  busy,
  onFulfil,
}: ShopOrderCardProps) {
  const t = useT();
  const { orderId, status, createdAt, buyerUid, items, fulfillment, deliveryAddress } = order;
  const { label, tone } = shopOrderLook(status);
  // Anything other than 'delivery' is shown as a pick-up. `Totals` then gets a delivery fee of 0
  // in place of the stored one, so no fee line appears.
  const delivered = fulfillment === 'delivery';

  return (
    <InboxCard
      title={shortId(orderId, 6)}
      status={t(label)}
      tone={tone}
      buttons={
        status === 'paid' ? (
          <AdminBtn
            tone="green"
            size="sm"
            leadingIcon={IconCheck}
            busy={busy}
            busyLabel={t('Хадгалж байна…')}
            onPress={() => onFulfil(order)}
          >
            {t('Биелүүлсэн болгох')}
          </AdminBtn>
        ) : null
      }
    >
      <Text style={TEXT.meta}>
        {dotted(dottedDateTime(createdAt), `${t('Худалдан авагч')} ${buyerUid.slice(0, 6)}`)}
      </Text>
      {items.map((item, index) => (
        <ItemLine key={index} {...item} />
      ))}
      <Text style={TEXT.labelStrong}>{t(delivered ? 'Хүргэлт' : 'Өөрөө авах')}</Text>
      {delivered && deliveryAddress ? (
        // Never cut short: the building and flat come last.
        <Text style={TEXT.label}>{deliveryAddress.formatted}</Text>
      ) : null}
      <Totals {...order} deliveryFeeMnt={delivered ? order.deliveryFeeMnt : 0} />
    </InboxCard>
  );
});

/** Only the name is cut short: staff pack the order from the quantity. */
function ItemLine({ name, qty, priceMnt }: ProductOrder['items'][number]) {
  // The quantity is a text of its own beside the name, so a long name ends in an ellipsis while '
  // × 3' stays whole. The amount is for the line, not the piece: 3 at 15000 shows 45000.
  return (
    <HStack gap={SP.sm}>
      <HStack style={styles.fill}>
        <Text numberOfLines={1} style={[TEXT.body, styles.name]}>
          {name}
        </Text>
        <Text style={TEXT.body}>{` × ${qty}`}</Text>
      </HStack>
      <Text style={TEXT.body}>{fmtMnt(priceMnt * qty)}</Text>
    </HStack>
  );
}

/**
 * The discount and the fee only explain the total and are not applied to it here: `totalMnt` is
 * shown as it stands. Either line is left out when its amount is 0.
 */
function Totals({ discountMnt, deliveryFeeMnt, totalMnt }: ProductOrder) {
  const t = useT();

  return (
    <HStack gap={SP.sm} style={styles.totals}>
      <View style={styles.fill}>
        {discountMnt > 0 ? (
          <Text style={TEXT.meta}>{`${t('Хөнгөлөлт')} ${MINUS}${fmtMnt(discountMnt)}`}</Text>
        ) : null}
        {deliveryFeeMnt > 0 ? (
          <Text style={TEXT.meta}>{`${t('Хүргэлт')} +${fmtMnt(deliveryFeeMnt)}`}</Text>
        ) : null}
      </View>
      <Text style={TEXT.amount}>{fmtMnt(totalMnt)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  name: { flexShrink: 1 },
  totals: { paddingTop: SP.sm, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
});
