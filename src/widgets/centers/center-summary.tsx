import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Avatar, IconChevronRight, IconMapPin, type AvatarTone } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import type { Origin } from '@/domain/addresses/use-origin-location';
import { centerDistance, centerInitials } from '@/domain/centers/labels';
import type { LocatedCenter } from '@/domain/centers/records';

import { CenterRating } from './center-rating';

/** Unbreakable, so that no line starts or ends with it. */
const DOT = '\u00A0·\u00A0';

interface CenterSummaryProps {
  center: LocatedCenter;
  /** Where the account is. */
  place: Origin;
  tone: AvatarTone;
  /** Named after the distance. */
  area?: string;
  /** A further line under the name. */
  children?: ReactNode;
}

/** The head of a link to a buying point: avatar, name, rating, distance and a chevron. */
export function CenterSummary({ center, place, tone, area, children }: CenterSummaryProps) {
  const t = useT();

  return (
    <View style={styles.row}>
      <Avatar initials={centerInitials(center.centerName)} tone={tone} size={40} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={TYPE.headingSm}>
          {center.centerName}
        </Text>
        <View style={styles.meta}>
          <CenterRating center={center} />
          <IconMapPin size={12} color={TOKENS.inkMuted} style={styles.pin} />
          <Text style={styles.place}>
            {centerDistance(center, place)}
            <Text style={styles.remarks}>
              {area ? DOT + area : null}
              {center.acceptsWalkIns ? DOT + t('Очиж тушаах') : null}
            </Text>
          </Text>
        </View>
        {children}
      </View>
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 4 },
  meta: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  pin: { marginTop: 1 },
  place: { ...TYPE.caption, flex: 1 },
  remarks: { color: TOKENS.green },
});
