import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { Card, Divider, HStack, IconClock, IconTruck } from '@/design-system';
import { ORG_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { formatWindowDate } from '@/domain/orders/windows';
import { ClaimingCenter } from '@/widgets/orders/claiming-center';
import { ScheduledVehicleBlock } from '@/widgets/orders/scheduled-vehicle-block';
import { FormLabel } from '@/widgets/pickers/form-label';

import { useWindowsText } from './use-windows-text';

/** Who has taken the order, and when they come for it. */
export function ClaimSection({ order }: { order: PickupOrder }) {
  const t = useT();
  const times = useWindowsText(order);

  return (
    <View>
      <FormLabel>{t('Авсан цэг')}</FormLabel>
      <Card style={styles.card}>
        <ClaimingCenter order={order} avatarSize={44} />
        <Divider />
        <HStack gap={SP.sm}>
          <IconClock size={15} color={TOKENS.inkMuted} />
          <Text style={styles.times}>{times}</Text>
        </HStack>
        <Dispatch order={order} />
      </Card>
    </View>
  );
}

function Dispatch({ order }: { order: PickupOrder }) {
  const t = useT();
  const now = useNow();
  if (order.assignedVehicleId) return <ScheduledVehicleBlock order={order} accent={ORG_ACCENT} />;
  if (!order.plannedRouteDate) return null;

  const day = formatWindowDate(order.plannedRouteDate, now);

  return (
    <HStack gap={SP.sm}>
      <IconTruck size={15} color={TOKENS.blue} />
      <Text style={styles.dispatch}>
        {/* The verb translates to an empty string, so the English line ends with the day. */}
        {`${t('Машин ачихаар гарлаа')} · ${day} ${t('ачина')}`.trim()}
      </Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  times: { ...TYPE.muted, flex: 1 },
  dispatch: { ...TYPE.strongXs, color: TOKENS.blue, flex: 1 },
});
