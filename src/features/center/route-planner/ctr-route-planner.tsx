import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { combineReads } from '@/core/backend/live';
import { dayKey } from '@/core/format/calendar';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useNow } from '@/core/use-now';
import { InlineNote, Loaded, SelectField } from '@/design-system';
import { CTR_ACCENT, SP } from '@/design-system/theme';
import { useMyVehicles } from '@/domain/fleet/queries';
import { useCenterClaimedOrders } from '@/domain/orders/queries';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { InfoBanner } from './info-banner';
import { NoVehicleCard } from './no-vehicle-card';
import { plannerCalendar } from './planner-days';
import { RouteCard } from './route-card';
import { routeOf } from './route-lists';
import { RouteStops } from './route-stops';
import { StepLabel } from './step-label';
import { UnassignedOrders } from './unassigned-orders';
import { useRouteActions } from './use-route-actions';
import { VehicleChoice } from './vehicle-choice';

/** Puts claimed orders on a vehicle's route of a day, and has the route optimised. */
export function CtrRoutePlanner() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page title={t('Маршрут төлөвлөх')} onBack={() => back('/ctr')}>
      <FrameScroll contentStyle={styles.body}>
        <RoutePlannerBody />
      </FrameScroll>
    </Page>
  );
}

function RoutePlannerBody() {
  const t = useT();
  const now = useNow();
  const [selectedDay, setSelectedDay] = useState(dayKey(now));
  const [chosenId, setChosenId] = useState<string>();
  const { orders, ...ordersRead } = useCenterClaimedOrders();
  const { vehicles, ...vehiclesRead } = useMyVehicles();
  const { loading, error, retry } = combineReads(ordersRead, vehiclesRead);
  const actions = useRouteActions(selectedDay, setSelectedDay);

  const calendar = plannerCalendar(selectedDay, now);
  const date = calendar.selected.value;
  const fleet = vehicles.map((vehicle) => {
    const route = { vehicleId: vehicle.vehicleId, date };
    return { vehicle, route, stops: routeOf(orders, route) };
  });
  const shown = fleet.find(({ vehicle }) => vehicle.vehicleId === chosenId) ?? fleet[0];

  return (
    <>
      <InfoBanner tone="green">
        {t(
          'Өдрөө сонгоод → машинаа сонгоод → авсан захиалгуудаа хуваарилаад → маршрутаа оновчтой болго. Таны авсан захиалга тухайн өдөр зөвхөн танд хадгалагдана.',
        )}
      </InfoBanner>
      <StepLabel step={1}>{t('Өдөр сонгох')}</StepLabel>
      <SelectField
        title={t('Өдөр сонгох')}
        emptyLabel={t('Өдөр сонгох')}
        accent={CTR_ACCENT.fg}
        options={calendar.days.map((day) => ({
          id: day.value,
          label: dotted(t(day.label), day.sub),
        }))}
        value={date}
        onChange={(day: string | null) => setSelectedDay(day ?? date)}
      />
      {calendar.selected.past ? (
        <InlineNote tone="warn">
          {t('Өнгөрсөн өдөр сонгосон үед шинээр хуваарилсан захиалга өнөөдрийн маршрут руу орно.')}
        </InlineNote>
      ) : null}
      <Loaded loading={loading} error={error} onRetry={retry} color={CTR_ACCENT.fg}>
        {shown ? (
          <>
            <StepLabel step={2}>{t('Машин сонгох')}</StepLabel>
            <VehicleChoice fleet={fleet} shown={shown} onChoose={setChosenId} />
            <RouteCard plan={shown} actions={actions} />
            <StepLabel step={3}>{t('Захиалга хуваарилах')}</StepLabel>
            <RouteStops plan={shown} actions={actions} />
            <UnassignedOrders
              orders={orders}
              calendar={calendar}
              vehicleId={shown.vehicle.vehicleId}
              actions={actions}
            />
          </>
        ) : (
          <NoVehicleCard />
        )}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 10, padding: SP.lg, paddingBottom: SP.xxl },
});
