/*
 * Puts the origin and the nearby centers on a map and keeps track of which marker was tapped. The
 * tapped id is the only state; the selected center, its card and the target of the maps button are
 * derived from it on each render.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { LatLng } from '@/core/geo';
import { TOKENS } from '@/design-system/theme';
import { useNearbyCenters } from '@/domain/centers/queries';
import { MapOpenInGoogleButton } from '@/widgets/maps/map-open-in-google-button';
import type { MapMarker } from '@/widgets/maps/map-page';
import { OrdersMap } from '@/widgets/maps/orders-map';

import { SelectedCenterCard } from './selected-center-card';

interface CentersMapProps {
  origin: LatLng;
  materialIds: readonly string[];
  detailHref: (centerId: string) => string;
  accent: string;
  style?: StyleProp<ViewStyle>;
}

/** The nearby buying points as markers, with a card for the one that was tapped. */
export function CentersMap({ origin, materialIds, detailHref, accent, style }: CentersMapProps) {
  const { centers } = useNearbyCenters({ center: origin, materialIds });
  const [selectedId, setSelectedId] = useState<string | null>(null);
  // Looked up in the current list instead of being stored, so the card closes by itself when a new
  // filter drops its center. The id stays in state, and the card returns if that center comes
  // back.
  const selected = centers.find((center) => center.centerId === selectedId);
  // The maps button points at the selected center, or at the origin while none is selected.
  const { lat, lng } = selected?.address ?? origin;

  // The origin's id matches no center, so tapping its marker finds nothing in the lookup above and
  // closes an open card.
  const markers: MapMarker[] = [
    { id: '__origin__', ...origin, color: TOKENS.blue },
    ...centers.map(({ centerId, centerName, address }) => ({
      id: centerId,
      lat: address.lat,
      lng: address.lng,
      color: TOKENS.green,
      title: centerName,
    })),
  ];

  return (
    <View style={style}>
      <OrdersMap center={origin} markers={markers} onMarkerClick={setSelectedId} height="100%" />
      <MapOpenInGoogleButton lat={lat} lng={lng} label={selected?.centerName} accent={accent} />
      {selected ? (
        <View style={styles.card}>
          <SelectedCenterCard
            center={selected}
            href={detailHref(selected.centerId)}
            accent={accent}
            onClose={() => setSelectedId(null)}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', left: 10, right: 10, bottom: 10 },
});
