import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ORG_ACCENT, RADIUS, TOKENS } from '@/design-system/theme';
import { orderPoint } from '@/domain/orders/distance';
import type { PickupOrder } from '@/domain/orders/records';
import { DirectionsButton } from '@/widgets/maps/directions-button';
import { MapOpenInGoogleButton } from '@/widgets/maps/map-open-in-google-button';
import type { MapMarker } from '@/widgets/maps/map-page';
import { OrdersMap } from '@/widgets/maps/orders-map';
import { FormLabel } from '@/widgets/pickers/form-label';

/** The order on a map, with its buying point once there is one; nothing when neither has a place. */
export function LocationSection({ order }: { order: PickupOrder }) {
  const t = useT();
  const { claimedByCenterLat: lat, claimedByCenterLng: lng } = order;
  const own = orderPoint(order);
  const buyer = lat && lng ? { lat, lng } : null;
  const focus = own ?? buyer;
  if (!focus) return null;

  const markers: MapMarker[] = [{ id: 'focus', ...focus, color: ORG_ACCENT.fg }];
  if (own && buyer) {
    markers.push({ id: 'buyer', ...buyer, color: TOKENS.green, title: order.claimedByCenterName });
  }

  return (
    <View>
      <FormLabel>{t('Байршил')}</FormLabel>
      <View style={styles.frame}>
        <OrdersMap center={focus} markers={markers} height={180} />
        <MapOpenInGoogleButton {...focus} accent={ORG_ACCENT.fg} />
        <DirectionsButton {...focus} variant="row" accent={ORG_ACCENT.fg} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: RADIUS.lg, backgroundColor: TOKENS.card },
});
