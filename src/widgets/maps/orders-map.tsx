import type { LatLng } from '@/core/geo';

import type { MapMarker } from './map-page';
import { WebMap } from './web-map';

interface OrdersMapProps {
  center: LatLng;
  markers: readonly MapMarker[];
  onMarkerClick?: (id: string) => void;
  height?: number | '100%';
}

/** `WebMap` for callers that hold their centre as `{ lat, lng }`. */
export function OrdersMap({ center, markers, onMarkerClick, height = 380 }: OrdersMapProps) {
  return (
    <WebMap
      center={[center.lng, center.lat]}
      markers={markers.map(({ id, lng, lat, color, title }) => ({ id, lng, lat, color, title }))}
      onMarkerPress={onMarkerClick}
      height={height}
    />
  );
}
