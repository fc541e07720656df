import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { WebView } from '@/core/device/web-view';
import { isOnGlobe } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import { settings } from '@/settings';

import { configScript, mapPage, readMapMessage, type LngLat, type MapMarker } from './map-page';
import { useMaplibreLib } from './use-maplibre-lib';

const MAP_STYLE_URL = `${settings.tileUrl}/styles/liberty`;
const UB_CENTER: LngLat = [106.9177, 47.9184];

interface WebMapProps {
  /** With two or more, the view is fitted to them. */
  markers?: readonly MapMarker[];
  center?: LngLat;
  zoom?: number;
  polyline?: readonly LngLat[] | null;
  height?: number | '100%';
  /** The height of a sheet that lies over the map's foot. */
  coveredBottom?: number;
  borderRadius?: number;
  interactive?: boolean;
  onMarkerPress?: (id: string) => void;
  onMapPress?: (lng: number, lat: number) => void;
}

/** The app's one map. Any change of what it shows writes a new page; equal lists change nothing. */
export function WebMap({
  markers = [],
  center = UB_CENTER,
  zoom = 12,
  polyline = null,
  height = 220,
  coveredBottom,
  borderRadius = RADIUS.lg,
  interactive = true,
  onMarkerPress,
  onMapPress,
}: WebMapProps) {
  const t = useT();
  const library = useMaplibreLib();
  const config = configScript({
    style: MAP_STYLE_URL,
    center,
    zoom,
    // The library throws on a point that is off the globe, which would cost the other markers too.
    markers: markers.filter(isOnGlobe),
    polyline,
    interactive,
    coveredBottom,
    primary: TOKENS.coral,
  });
  const source = useMemo(
    () => library && { html: mapPage(library, config), baseUrl: `${settings.tileUrl}/` },
    [library, config],
  );

  function receive(text: string) {
    const message = readMapMessage(text);
    if (message?.type === 'marker') onMarkerPress?.(String(message.id));
    if (message?.type === 'map') onMapPress?.(message.lng, message.lat);
  }

  return (
    <View style={[styles.box, { height, borderRadius }]}>
      {source ? (
        <WebView
          title={t('Газрын зураг')}
          source={source}
          origins={[settings.tileUrl]}
          onMessage={receive}
          style={styles.page}
        />
      ) : null}
      {library === null && (
        <View style={styles.notice}>
          <Text style={styles.noticeTitle}>{t('Газрын зураг гарсангүй')}</Text>
          <Text style={styles.noticeHint}>{t('Аппыг хааж дахин нээнэ үү.')}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: TOKENS.greenSoft },
  page: { backgroundColor: TOKENS.greenSoft },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
  noticeTitle: { ...TYPE.sectionHeader, textAlign: 'center' },
  noticeHint: { ...TYPE.caption, textAlign: 'center' },
});
