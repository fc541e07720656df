import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Card, HStack, IconChevronRight, IconTruck, NumberDisc } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';

import { orderName, orderTitle } from '../order/order-texts';
import { isSequenced } from '../order/stop-order';
import { vehicleName } from '../vehicles/vehicle-texts';
import type { VehicleRun } from './day-route';

/** One vehicle's stops under its name. */
export function RunStops({ run, onPress }: { run: VehicleRun; onPress: () => void }) {
  const t = useT();
  const { vehicle, stops } = run;

  return (
    <>
      <HStack gap={6} style={styles.heading}>
        <IconTruck size={14} color={TOKENS.green} />
        <Text style={styles.vehicle}>
          {dotted(
            vehicle ? vehicleName(vehicle) : t('Машин'),
            `${stops.length} ${t('зогсоол', stops.length)}`,
          )}
        </Text>
      </HStack>
      {stops.map((stop) => (
        <Card key={stop.orderId} onPress={onPress} style={styles.stop}>
          <NumberDisc
            color={isSequenced(stop) ? TOKENS.onBrand : TOKENS.inkMuted}
            fill={isSequenced(stop) ? CTR_ACCENT.fg : TOKENS.chipBg}
          >
            {stop.routeSequence ?? '·'}
          </NumberDisc>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={TYPE.strongSm}>
              {orderTitle(stop)}
            </Text>
            <Text style={TYPE.caption}>
              {dotted(
                orderName(stop, t),
                `${stop.materials.length} ${t('төрөл', stop.materials.length)}`,
                vehicle?.plateNumber,
              )}
            </Text>
          </View>
          <IconChevronRight size={16} color={TOKENS.inkSubtle} />
        </Card>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: SP.xs },
  vehicle: { ...TYPE.tagLg, color: TOKENS.green, flexShrink: 1 },
  stop: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: SP.md },
  texts: { flex: 1, gap: 2 },
});
