import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Avatar, IconChevronRight, IconMapPin, type AvatarTone } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import type { Origin } from '@/domain/addresses/use-origin-location';
import { centerDistance, centerInitials } from '@/domain/centers/labels';
import type { LocatedCenter } from '@/domain/centers/records';

import { CenterRating } from './center-rating';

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
          <IconMapPin size={12} color={TOKENS.inkMuted} />
          <Text style={TYPE.caption}>{centerDistance(center, place)}</Text>
          {area ? <Text style={styles.remark}>· {area}</Text> : null}
          {center.acceptsWalkIns ? <Text style={styles.remark}>· {t('Очиж тушаах')}</Text> : null}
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
  meta: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4, rowGap: 2 },
  remark: { ...TYPE.caption, color: TOKENS.green },
});
