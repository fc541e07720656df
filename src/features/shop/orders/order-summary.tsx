import { StyleSheet, Text, View } from 'react-native';

import { mnYearMonthDay } from '@/core/format/dates';
import { groupDigits, MINUS } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { Divider, HStack, InfoRow, StatusPill, type PillTone } from '@/design-system';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { amountLabel } from '@/domain/payments/purchase';
import type { ProductOrder } from '@/domain/shop/records';

const BUYER_ORDER_STATUS: Record<string, { label: string; tone: PillTone }> = {
  pending_payment: { label: 'Төлбөр хүлээгдэж буй', tone: 'amber' },
  paid: { label: 'Төлсөн', tone: 'green' },
  fulfilled: { label: 'Хүлээлгэн өгсөн', tone: 'teal' },
  cancelled: { label: 'Цуцлагдсан', tone: 'neutral' },
};

interface OrderSummaryProps {
  order: ProductOrder;
  /** Writes an amount: cards and receipts put the sign on different sides. */
  money: (amount: number) => string;
}

/** An order's number, date, status, lines and totals. */
export function OrderSummary({ order, money }: OrderSummaryProps) {
  return (
    <View style={styles.summary}>
      <Head order={order} />
      <View style={styles.lines}>
        {order.items.map(({ productId, name, qty, priceMnt }) => (
          <HStack key={productId} gap={SP.md} justify="space-between">
            <HStack gap={0} style={styles.shrink}>
              <Text numberOfLines={1} style={[TYPE.bodySm, styles.shrink]}>
                {name}
              </Text>
              <Text style={styles.qty}>{`× ${qty}`}</Text>
            </HStack>
            <Text style={TYPE.mediumSm}>{money(priceMnt * qty)}</Text>
          </HStack>
        ))}
      </View>
      <Divider />
      <Totals order={order} money={money} />
    </View>
  );
}

function Head({ order: { orderId, createdAt, status } }: { order: ProductOrder }) {
  const t = useT();
  const { label, tone } = lookup(BUYER_ORDER_STATUS, status) ?? { label: status, tone: 'neutral' };

  return (
    <View>
      <HStack gap={SP.sm} justify="space-between">
        <Text style={font(14.5, '700')}>{`#${orderId.slice(0, 6).toUpperCase()}`}</Text>
        <StatusPill dot tone={tone}>
          {t(label)}
        </StatusPill>
      </HStack>
      {createdAt ? <Text style={styles.date}>{mnYearMonthDay(createdAt)}</Text> : null}
    </View>
  );
}

function Totals({ order, money }: OrderSummaryProps) {
  const t = useT();
  const { status, subtotalMnt, deliveryFeeMnt, discountMnt, pointsRedeemed, totalMnt } = order;
  const points =
    pointsRedeemed > 0 ? ` (${groupDigits(pointsRedeemed)} ${t('оноо', pointsRedeemed)})` : '';

  return (
    <View>
      <InfoRow label={t('Дүн')} value={money(subtotalMnt)} />
      {deliveryFeeMnt > 0 ? <InfoRow label={t('Хүргэлт')} value={money(deliveryFeeMnt)} /> : null}
      {discountMnt > 0 ? (
        <InfoRow
          label={t('Хөнгөлөлт') + points}
          value={MINUS + money(discountMnt)}
          color={TOKENS.green}
        />
      ) : null}
      <InfoRow strong label={t(amountLabel(status))} value={money(totalMnt)} />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 10 },
  lines: { gap: 6 },
  shrink: { flexShrink: 1 },
  qty: { ...TYPE.muted, color: TOKENS.inkSubtle, flexShrink: 0, marginLeft: 4 },
  date: { ...TYPE.caption, marginTop: 2 },
});
