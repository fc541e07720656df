import { Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { RowGuard } from '@/design-system';
import { TYPE } from '@/design-system/theme';
import { EmptyCard } from '@/widgets/frames/empty-card';

import { OrderCard } from './order-card';
import type { VehiclePlan } from './route-lists';
import { RouteMap } from './route-map';
import type { RouteActions } from './use-route-actions';

/** The orders on the shown route, under their map. */
export function RouteStops({ plan, actions }: { plan: VehiclePlan; actions: RouteActions }) {
  const t = useT();
  const { route, stops } = plan;
  const moved = useRowsMoved(stops.map(({ orderId }) => orderId));

  return (
    <>
      <Text accessibilityRole="header" style={TYPE.sectionHeader}>
        {`${t('Хуваарилагдсан захиалга')} (${stops.length})`}
      </Text>
      <RouteMap route={route} stops={stops} polyline={actions.resultOf(plan)?.overviewPolyline} />
      {stops.length === 0 ? (
        <EmptyCard compact text={t('Энэ машинд захиалга хуваарилаагүй байна.')} />
      ) : null}
      {stops.map((stop) => (
        <RowGuard key={stop.orderId} moved={moved}>
          <OrderCard
            order={stop}
            variant="assigned"
            onMove={() => actions.unassign(stop.orderId)}
          />
        </RowGuard>
      ))}
    </>
  );
}
