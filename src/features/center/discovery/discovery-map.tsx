import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useSettled } from '@/core/use-settled';
import { HStack } from '@/design-system';
import { CTR_ACCENT, MAX_W, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { MapOpenInGoogleButton } from '@/widgets/maps/map-open-in-google-button';
import { WebMap } from '@/widgets/maps/web-map';

import { claimHref } from '../order/order-links';
import { orderMarkers, ORIGIN_MARKER } from '../order/order-markers';

const SHEET_SHARE = 0.42;

/** Any change reloads the map's page, so changes are debounced by this long. */
const SETTLE_MS = 300;

interface Places {
  origin: LatLng;
  orders: readonly PickupOrder[];
}

interface DiscoveryMapProps extends Places {
  /** The map waits for the orders, so that its page loads once and does not hold up their rows. */
  loading: boolean;
  /** The sheet fills the whole area, and the map waits beneath it at its last size. */
  covered: boolean;
  /** The rows, shown in a sheet over the foot of the map. */
  children: ReactNode;
}

const sheetHeightIn = (areaHeight: number) => Math.round(areaHeight * SHEET_SHARE);

/** The open orders around the buying point; a marker opens its order's claim screen. */
export function DiscoveryMap({ origin, orders, loading, covered, children }: DiscoveryMapProps) {
  const t = useT();
  const [height, setHeight] = useState(0);

  return (
    <View
      // A covered screen can report a height of 0, which must not unmount the map.
      onLayout={({ nativeEvent }) => !covered && setHeight(nativeEvent.layout.height || height)}
      style={styles.area}
    >
      {height > 0 && !loading ? (
        <MarkedMap origin={origin} orders={orders} height={height} />
      ) : null}
      <MapOpenInGoogleButton {...origin} accent={CTR_ACCENT.fg} />
      <View
        style={[
          styles.sheet,
          height > 0 && { height: sheetHeightIn(height) },
          covered && styles.covering,
        ]}
      >
        <View style={styles.grip} />
        <HStack justify="space-between" style={styles.head}>
          <Text style={TYPE.strong}>{`${loading ? '…' : orders.length} ${t('захиалга')}`}</Text>
          <Text style={TYPE.caption}>{t('Ойрхноос нь')}</Text>
        </HStack>
        {children}
      </View>
    </View>
  );
}

function MarkedMap({ origin: { lat, lng }, orders, height }: Places & { height: number }) {
  const { go } = useNav();
  const sheetHeight = useSettled(sheetHeightIn(height), SETTLE_MS);
  const marked = useSettled(orders, SETTLE_MS);
  const markers = useMemo(() => orderMarkers({ lat, lng }, marked), [lat, lng, marked]);

  return (
    <WebMap
      center={[lng, lat]}
      markers={markers}
      height={height}
      coveredBottom={sheetHeight}
      borderRadius={0}
      onMarkerPress={(id) => id !== ORIGIN_MARKER && go(claimHref(id))}
    />
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', backgroundColor: TOKENS.greenSoft },
  sheet: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_W.sheet,
    maxHeight: '55%',
    borderTopLeftRadius: RADIUS.xl,
    borderTopRightRadius: RADIUS.xl,
    backgroundColor: TOKENS.card,
    boxShadow: `0 -2px 12px ${TOKENS.hairlineStrong}`,
  },
  covering: { height: '100%', maxHeight: '100%' },
  grip: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginTop: SP.sm,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
  head: { paddingVertical: SP.sm, paddingHorizontal: SP.lg },
});
