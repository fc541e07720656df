import { StyleSheet, Text } from 'react-native';

import { pointOf } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { Card, IconExternal, InlineNote, Tap } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import { MAX_ROUTE_STOPS, openRouteInMaps, routeStopsOmitted } from '@/domain/addresses/maps-links';
import { useMyAddress } from '@/domain/addresses/queries';
import type { OptimizeRouteRequest } from '@/domain/fleet/calls';
import { orderPoint } from '@/domain/orders/distance';
import { useCenterCollectedOrders } from '@/domain/orders/queries';
import type { PickupOrder } from '@/domain/orders/records';
import { WebMap } from '@/widgets/maps/web-map';

import { isSequenced } from '../order/stop-order';
import { decodePolyline } from './polyline';
import { FEWEST_STOPS_TO_ORDER, routeOf } from './route-lists';

interface RouteMapProps {
  route: OptimizeRouteRequest;
  stops: readonly PickupOrder[];
  /** The route's encoded polyline, while its optimisation is still valid. */
  polyline: string | undefined;
}

/** The depot and the ordered stops on a map; nothing until there is a route to render. */
export function RouteMap({ route, stops, polyline = '' }: RouteMapProps) {
  const t = useT();
  const depot = pointOf(useMyAddress().address);
  const { orders: collected } = useCenterCollectedOrders();
  const placed = stops.filter(isSequenced).flatMap((stop) => {
    const point = orderPoint(stop);
    return point ? { id: stop.orderId, ...point, color: CTR_ACCENT.fg } : [];
  });
  if (!depot || placed.length < FEWEST_STOPS_TO_ORDER) return null;

  const markers = [{ id: 'depot', ...depot, color: TOKENS.blue }, ...placed];
  const line = decodePolyline(polyline);
  // Once a stop is done, the truck is on its way and not to be sent back to the depot.
  const underway = routeOf(collected, route).length > 0;
  const itinerary = underway ? placed : markers;
  const omitted = routeStopsOmitted(itinerary.length);

  return (
    <Card flush>
      <WebMap
        height={180}
        borderRadius={0}
        markers={markers}
        center={[depot.lng, depot.lat]}
        polyline={line.length > 1 ? line : null}
      />
      <Tap onPress={() => void openRouteInMaps(itinerary)} style={styles.navigate}>
        <IconExternal size={15} color={CTR_ACCENT.fg} />
        <Text style={styles.label}>{t('Google Maps-аар замчлах')}</Text>
      </Tap>
      {omitted > 0 ? (
        <InlineNote tone="warn" style={styles.note}>
          {[
            t('Google Maps-д хамгийн ихдээ'),
            MAX_ROUTE_STOPS,
            t('зогсоол багтана. Үлдсэн', MAX_ROUTE_STOPS),
            omitted,
            t('зогсоолыг тусад нь замчилна уу.', omitted),
          ].join(' ')}
        </InlineNote>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  navigate: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.sm,
  },
  label: { ...TYPE.strongSm, color: CTR_ACCENT.fg },
  note: { paddingHorizontal: 14, paddingBottom: SP.md },
});
