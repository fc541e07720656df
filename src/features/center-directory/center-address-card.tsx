import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, IconBadge, IconMapPin } from '@/design-system';
import { RADIUS, TOKENS, TONES, TYPE } from '@/design-system/theme';
import type { LocatedCenter } from '@/domain/centers/records';
import { MapOpenInGoogleButton } from '@/widgets/maps/map-open-in-google-button';
import { WebMap } from '@/widgets/maps/web-map';

/** A buying point's address line over a small map of the spot. */
export function CenterAddressCard({ center, accent }: { center: LocatedCenter; accent: string }) {
  const t = useT();
  const { lat, lng, formatted } = center.address;

  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <IconBadge icon={IconMapPin} size={40} radius={RADIUS.md} accent={TONES.green} />
        <Text style={styles.address}>{formatted || t('Хаяг тодорхойгүй')}</Text>
      </View>
      <View>
        <WebMap
          height={140}
          borderRadius={RADIUS.md}
          zoom={14}
          center={[lng, lat]}
          markers={[{ id: center.centerId, lat, lng, color: TOKENS.green }]}
        />
        <MapOpenInGoogleButton lat={lat} lng={lng} label={center.centerName} accent={accent} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  address: { ...TYPE.bodySm, flex: 1, lineHeight: 18 },
});
