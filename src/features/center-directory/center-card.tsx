import { StyleSheet, View } from 'react-native';

import { dial } from '@/core/device/open-url';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, IconClock, IconMapPin, IconPhone, Tap } from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import type { Origin } from '@/domain/addresses/use-origin-location';
import { centerDistrictLabel } from '@/domain/centers/labels';
import type { LocatedCenter } from '@/domain/centers/records';
import type { MaterialsById } from '@/domain/materials/use-material-map';
import { CenterSummary } from '@/widgets/centers/center-summary';
import { OpenNowBadge } from '@/widgets/hours/open-now-badge';
import { DirectionsButton } from '@/widgets/maps/directions-button';

import { CenterAction } from './center-action';
import { IconLine } from './icon-line';
import { MaterialChips } from './material-chips';

interface CenterCardProps {
  center: LocatedCenter;
  place: Origin;
  byId: MaterialsById;
  href: string;
  accent: string;
}

/** One buying point in the directory's list. Its upper part leads to its page. */
export function CenterCard({ center, place, byId, href, accent }: CenterCardProps) {
  const t = useT();
  const { go } = useNav();
  const { address, phone } = center;

  return (
    <Card flush>
      <Tap pressedOpacity={0.7} onPress={() => go(href)} style={styles.link}>
        <CenterSummary
          center={center}
          place={place}
          tone="green"
          area={centerDistrictLabel(center, t)}
        />
        <IconLine icon={IconMapPin} text={address.formatted} lines={2} />
        <IconLine icon={IconClock} text={center.openHours} lines={2} />
        <OpenNowBadge weekHours={center.weekHours} />
      </Tap>
      <MaterialChips ids={center.acceptedMaterials} byId={byId} />
      <View style={styles.actions}>
        <DirectionsButton
          variant="row"
          lat={address.lat}
          lng={address.lng}
          label={center.centerName}
          accent={accent}
          style={styles.directions}
        />
        {phone ? (
          <CenterAction
            icon={IconPhone}
            label={t('Залгах')}
            color={accent}
            onPress={() => dial(phone)}
            style={styles.call}
          />
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  link: { gap: 8, padding: 14, paddingBottom: 12 },
  actions: { flexDirection: 'row' },
  directions: { flex: 1 },
  call: {
    flex: 1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairline,
  },
});
