import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { Card, HStack, InfoRow, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { formatWindow } from '@/domain/orders/windows';
import { ClaimingCenter } from '@/widgets/orders/claiming-center';
import { OrderStatusPill } from '@/widgets/orders/order-status-pill';

interface RequestCardProps {
  order: PickupOrder;
  title: string;
  children: ReactNode;
}

/** The card of a request, headed by what was asked for, for when, and its status. */
export function RequestCard({ order, title, children }: RequestCardProps) {
  const now = useNow();

  return (
    <View role="group" aria-label={title}>
      <Card style={styles.card}>
        <HStack gap={10} align="flex-start">
          <View style={styles.heading}>
            <Text style={styles.title}>{title}</Text>
            {order.preferredWindows.map((slot, index) => (
              <Text key={index} style={TYPE.caption}>
                {formatWindow(slot, now)}
              </Text>
            ))}
          </View>
          <OrderStatusPill status={order.status} />
        </HStack>
        {children}
      </Card>
    </View>
  );
}

interface AmountLineProps {
  label: string;
  amountMnt: number;
  accent: Accent;
}

/** What a request costs or is worth; nothing when that is zero. */
export function AmountLine({ label, amountMnt, accent }: AmountLineProps) {
  if (amountMnt <= 0) return null;

  return (
    <InfoRow
      label={label}
      value={fmtMnt(amountMnt)}
      color={accent.fg}
      style={styles.section}
      valueStyle={styles.amount}
    />
  );
}

/** The buying point that took the request; nothing until one has. */
export function RequestClaim({ order }: { order: PickupOrder }) {
  const t = useT();
  if (!order.claimedByCenterName) return null;

  return (
    <View style={styles.section}>
      <Text style={styles.caption}>{t('Авсан цэг')}</Text>
      <ClaimingCenter order={order} />
    </View>
  );
}

interface CardButtonProps {
  label: string;
  busyLabel: string;
  busy: boolean;
  color?: string;
  onPress: () => void;
}

/** An outlined bar across the foot of a card; red unless given another colour. */
export function CardButton({
  label,
  busyLabel,
  busy,
  color = TOKENS.red,
  onPress,
}: CardButtonProps) {
  return (
    <Tap
      disabled={busy}
      hitSlop={4}
      pressedOpacity={0.6}
      onPress={() => onPress()}
      style={[styles.button, busy && styles.busy]}
    >
      <Text style={[TYPE.strongSm, { color }]}>{busy ? busyLabel : label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  heading: { flex: 1, minWidth: 0, gap: 3 },
  title: { ...TYPE.headingSm, letterSpacing: -0.2 },
  section: {
    paddingTop: 10,
    paddingBottom: 0,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
  amount: { fontSize: 15, fontWeight: '700' },
  caption: { ...TYPE.caption, marginBottom: SP.sm },
  button: {
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
  },
  busy: { opacity: 0.5 },
});
