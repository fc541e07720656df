import { StyleSheet, Text, View } from 'react-native';

import { clockTime, dayKey } from '@/core/format/calendar';
import { useT } from '@/core/language/use-t';
import {
  Card,
  HStack,
  IconCalendar,
  IconCheck,
  IconClock,
  IconX,
  type IconComponent,
} from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { orderNumber } from '@/features/organisation/order-number';
import { OrderStatusPill } from '@/widgets/orders/order-status-pill';

import { isFinished } from './order-stage';
import { useWindowsText } from './use-windows-text';

const fmtTs = (moment: Date) => `${dayKey(moment)} ${clockTime(moment)}`;

/** The order's number, its status and its dates. */
export function OrderHeaderCard({ order }: { order: PickupOrder }) {
  const t = useT();
  const times = useWindowsText(order);
  const { createdAt, completedAt, cancelledAt, cancelReason } = order;
  const cancelled = hasOrderStatus(order, 'cancelled');

  return (
    <Card style={styles.card}>
      <HStack wrap gap={SP.sm} justify="space-between">
        <Text style={styles.number}>{`${t('Захиалга')} ${orderNumber(order.orderId)}`}</Text>
        <OrderStatusPill status={order.status} showUnknown />
      </HStack>
      <Fact icon={IconCalendar} label={t('Авах цаг')} value={times} />
      {createdAt ? <Fact icon={IconClock} label={t('Үүсгэсэн')} value={fmtTs(createdAt)} /> : null}
      {isFinished(order) && completedAt ? (
        <Fact
          icon={IconCheck}
          iconColor={TOKENS.green}
          label={t('Дууссан огноо')}
          value={fmtTs(completedAt)}
        />
      ) : null}
      {cancelled && cancelledAt ? (
        <Fact
          icon={IconClock}
          iconColor={TOKENS.red}
          label={t('Цуцалсан огноо')}
          value={fmtTs(cancelledAt)}
        />
      ) : null}
      {cancelled && cancelReason ? (
        <Fact
          icon={IconX}
          iconColor={TOKENS.red}
          label={t('Цуцалсан шалтгаан')}
          value={cancelReason}
          valueColor={TOKENS.red}
        />
      ) : null}
    </Card>
  );
}

interface FactProps {
  icon: IconComponent;
  iconColor?: string;
  label: string;
  value: string;
  valueColor?: string;
}

function Fact({
  icon: Glyph,
  iconColor = TOKENS.inkMuted,
  label,
  value,
  valueColor = TOKENS.ink,
}: FactProps) {
  return (
    <HStack gap={10}>
      <Glyph size={16} color={iconColor} />
      <View style={styles.texts}>
        <Text style={TYPE.eyebrow}>{label}</Text>
        <Text style={[TYPE.medium, { color: valueColor }]}>{value}</Text>
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  number: { ...TYPE.heading, letterSpacing: -0.2 },
  texts: { flex: 1, gap: 1 },
});
