import { StyleSheet } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, Figures, IconRefresh, InlineNote, PrimaryButton } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS } from '@/design-system/theme';
import { useMyAddress } from '@/domain/addresses/queries';
import { calculateRouteTotals } from '@/domain/fleet/route-totals';
import { useCenterPrices } from '@/domain/orders/use-center-prices';

import { PersonLine } from '../vehicles/person-line';
import { VehicleHead } from '../vehicles/vehicle-head';
import { CapacityBar } from './capacity-bar';
import { InfoBanner } from './info-banner';
import { FEWEST_STOPS_TO_ORDER, routeState, type VehiclePlan } from './route-lists';
import { RouteResult } from './route-result';
import type { RouteActions } from './use-route-actions';

const plateLetters = (plate: string) => /[А-ЯӨҮ]+/.exec(plate)?.[0] ?? plate.slice(0, 3);

/** The shown vehicle: its load, the state of its route, and the button that optimises it. */
export function RouteCard({ plan, actions }: { plan: VehiclePlan; actions: RouteActions }) {
  const t = useT();
  const { address, loaded } = useMyAddress();
  const { prices } = useCenterPrices();
  const { vehicle, stops } = plan;
  const totals = prices && calculateRouteTotals(stops, prices);
  const result = actions.resultOf(plan);
  const state = routeState(stops);
  const lastClock = stops.at(-1)?.routeEtaClock;

  return (
    <>
      {loaded && !address ? (
        <InfoBanner tone="amber">
          {t('Маршрут оновчтой болгохын тулд цэгийн хаягаа Профайл хэсэгт тохируулна уу.')}
        </InfoBanner>
      ) : null}
      <Card style={styles.card}>
        <VehicleHead
          vehicle={vehicle}
          letters={plateLetters(vehicle.plateNumber)}
          accent={CTR_ACCENT}
        />
        <PersonLine title={t('Жолооч')} name={vehicle.driverName} phone={vehicle.driverPhone} />
        <CapacityBar kg={totals?.totalEstimatedKg} capacityKg={vehicle.capacityKg} />
        <Figures
          cells={[
            {
              label: t('Нийт үнэлэмж'),
              value: totals ? fmtMnt(totals.totalEstimatedValueMnt) : '…',
            },
            { label: t('зогсоол'), value: stops.length },
          ]}
        />
        {result ? (
          <RouteResult
            result={result}
            costPerKmMnt={vehicle.costPerKmMnt}
            valueMnt={totals?.totalEstimatedValueMnt}
          />
        ) : null}
        {!result && state === 'ready' ? (
          <InfoBanner tone="green">
            {dotted(
              t('Маршрут бэлэн'),
              `${stops.length} ${t('зогсоол', stops.length)}`,
              lastClock && `${t('сүүлчийн зогсоол')} ~${lastClock}`,
            )}
          </InfoBanner>
        ) : null}
        {state === 'stale' ? (
          <InfoBanner tone="amber">
            {t('Шинэ захиалга нэмэгдсэн — маршрутыг дахин оновчтой болгох хэрэгтэй.')}
          </InfoBanner>
        ) : null}
        <InlineNote>{actions.error}</InlineNote>
        {stops.length >= FEWEST_STOPS_TO_ORDER ? (
          <PrimaryButton
            size="md"
            accent={CTR_ACCENT.fg}
            leadingIcon={<IconRefresh size={16} color={TOKENS.onBrand} />}
            busy={actions.optimising}
            busyLabel={t('Тооцоолж байна…')}
            onPress={() => actions.optimise(plan)}
          >
            {t('Маршрутыг оновчтой болгох')}
          </PrimaryButton>
        ) : null}
        {stops.length === 1 ? (
          <InlineNote tone="info" style={styles.hint}>
            {t('Энэ өдөр 1 зогсоол — оновчлоход дор хаяж 2 зогсоол хэрэгтэй. Доорхоос нэмнэ үү.')}
          </InlineNote>
        ) : null}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  hint: { textAlign: 'center' },
});
