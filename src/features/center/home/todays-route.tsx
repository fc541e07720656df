import { StyleSheet, Text, View } from 'react-native';

import { fmtMnt, sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, Figures, HStack } from '@/design-system';
import { SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { useMyVehicles } from '@/domain/fleet/queries';
import { calculateRouteTotals } from '@/domain/fleet/route-totals';
import { orderValueForCenter, type CenterPrices } from '@/domain/orders/prices';
import { useCenterClaimedOrders } from '@/domain/orders/queries';
import type { PickupOrder } from '@/domain/orders/records';
import { useCenterPrices } from '@/domain/orders/use-center-prices';
import { LinkedHeader } from '@/widgets/home/linked-header';
import { TourStep } from '@/widgets/tour/tour-step';

import { Tag } from '../display/tag';
import { isSequenced } from '../order/stop-order';
import { vehicleName } from '../vehicles/vehicle-texts';
import { stopsOfDay, vehicleRuns, type VehicleRun } from './day-route';
import { RunStops } from './run-stops';

const PLANNER = '/ctr/route';

const OPTIMISED: Accent = { fg: TOKENS.onBrand, soft: TOKENS.green };
const UNORDERED: Accent = { fg: TOKENS.inkMuted, soft: TOKENS.chipBg };

/** The day's stops of every vehicle; nothing on a day without any. */
export function TodaysRoute({ today }: { today: string }) {
  const t = useT();
  const { go } = useNav();
  const stops = stopsOfDay(useCenterClaimedOrders().orders, today);
  const runs = vehicleRuns(stops, useMyVehicles().vehicles);
  if (stops.length === 0) return null;

  return (
    <>
      <LinkedHeader title={t('Өнөөдрийн маршрут')} label={t('Маршрут төлөвлөх')} href={PLANNER} />
      <TourStep
        name="route"
        order={2}
        text={t('Ойролцоох захиалгуудыг "Газрын зураг" табаас газрын зурагтайгаар олж авaарай.')}
      >
        <View style={styles.section}>
          <Summary stops={stops} runs={runs} />
          {runs.map((run) => (
            <RunStops key={run.vehicleId} run={run} onPress={() => go(PLANNER)} />
          ))}
        </View>
      </TourStep>
    </>
  );
}

const weight = (stops: PickupOrder[], prices: CenterPrices) =>
  `${Math.round(calculateRouteTotals(stops, prices).totalEstimatedKg)} кг`;

const worth = (stops: PickupOrder[], { rates, ownPrices }: CenterPrices) =>
  fmtMnt(sumBy(stops, (stop) => orderValueForCenter(stop.materials, rates, ownPrices)));

function Summary({ stops, runs }: { stops: PickupOrder[]; runs: VehicleRun[] }) {
  const t = useT();
  const { prices } = useCenterPrices();
  const lead = runs[0]?.vehicle;
  const leadName = lead ? ` (${vehicleName(lead)}${runs.length > 1 ? ' +' : ''})` : '';

  return (
    <Card style={styles.summary}>
      <HStack gap={SP.sm}>
        <Text style={styles.count}>
          {`${stops.length} ${t('зогсоол', stops.length)}`}
          <Text style={TYPE.mutedSm}>{` · ${runs.length} ${t('машин')}${leadName}`}</Text>
        </Text>
        {stops.every(isSequenced) ? (
          <Tag tone={OPTIMISED}>{t('Оновчтой')}</Tag>
        ) : (
          <Tag tone={UNORDERED}>{t('Дараалал тодорхойгүй')}</Tag>
        )}
      </HStack>
      <Figures
        cells={[
          { label: t('Тооцоолсон ачаа'), value: prices ? weight(stops, prices) : '…' },
          { label: t('Тооцоолсон үнэ'), value: prices ? worth(stops, prices) : '…' },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  section: { gap: SP.sm, paddingHorizontal: SP.xl },
  summary: { gap: SP.md },
  count: { ...TYPE.strong, flex: 1 },
});
