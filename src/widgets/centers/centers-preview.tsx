import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, IconBadge, IconChevronRight, IconMapPin, Loader, Tap } from '@/design-system';
import { RADIUS, roleAccent, TOKENS, TYPE } from '@/design-system/theme';
import { useOriginLocation } from '@/domain/addresses/use-origin-location';
import { centerHref, DIRECTORY_PATHS } from '@/domain/centers/directory-paths';
import { useNearbyCenters } from '@/domain/centers/queries';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { OpenNowBadge } from '@/widgets/hours/open-now-badge';

import { AcceptedMaterialMark } from './accepted-material-mark';
import { CenterSummary } from './center-summary';

const MAX_ICONS = 6;

interface CentersPreviewProps {
  limit?: number;
  role?: 'regular' | 'org';
}

/** The nearest buying points, for a home screen. */
export function CentersPreview({ limit = 3, role = 'regular' }: CentersPreviewProps) {
  const { go } = useNav();
  const place = useOriginLocation();
  const { centers, loading } = useNearbyCenters({ center: place.origin });
  const accent = roleAccent(role).fg;

  if (centers.length === 0) {
    if (loading) return <Loader color={accent} style={styles.loader} />;
    return <Invitation accent={accent} onPress={() => go(DIRECTORY_PATHS[role].list)} />;
  }

  return (
    <Card style={styles.card}>
      {centers.slice(0, limit).map((center, index) => (
        <Tap
          key={center.centerId}
          pressedOpacity={0.7}
          onPress={() => go(centerHref(role, center.centerId))}
          style={[styles.row, index > 0 && styles.ruled]}
        >
          <CenterSummary center={center} place={place} tone={role === 'org' ? 'blue' : 'coral'}>
            <View style={styles.details}>
              <OpenNowBadge weekHours={center.weekHours} />
              <AcceptedIcons ids={center.acceptedMaterials} />
            </View>
          </CenterSummary>
        </Tap>
      ))}
    </Card>
  );
}

function AcceptedIcons({ ids }: { ids: readonly string[] }) {
  const t = useT();
  const { byId } = useMaterialMap();
  if (ids.length === 0) return null;

  return (
    <View style={styles.icons}>
      <Text style={TYPE.eyebrow}>{t('Авдаг')}:</Text>
      {ids.slice(0, MAX_ICONS).map((id, index) => (
        <AcceptedMaterialMark key={id} id={id} index={index} byId={byId} size={20} />
      ))}
      {ids.length > MAX_ICONS && <Text style={TYPE.eyebrow}>+{ids.length - MAX_ICONS}</Text>}
    </View>
  );
}

function Invitation({ accent, onPress }: { accent: string; onPress: () => void }) {
  const t = useT();

  return (
    <Tap pressedOpacity={0.7} onPress={onPress}>
      <Card style={styles.invitation}>
        <IconBadge
          icon={IconMapPin}
          size={40}
          radius={RADIUS.md}
          color={accent}
          background={TOKENS.greenSoft}
        />
        <View style={styles.lines}>
          <Text style={TYPE.headingSm}>{t('Дахивар нөөцийн цэгүүд')}</Text>
          <Text style={TYPE.caption}>{t('Ойролцоох цэгүүдийг хайх')}</Text>
        </View>
        <IconChevronRight size={16} color={TOKENS.inkSubtle} />
      </Card>
    </Tap>
  );
}

const styles = StyleSheet.create({
  loader: { paddingVertical: 24 },
  card: { padding: 0 },
  row: { padding: 14 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  icons: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', alignItems: 'center', gap: 3 },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 2 },
});
