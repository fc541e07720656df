/*
 * Draws the identity block at the top of a located center's page: avatar, name, rating, distance
 * and district. The distance is worked out against the place that useOriginLocation gives, so the
 * heading follows the user's origin without its parent passing one in. Labels come from the shared
 * center helpers.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Avatar, IconMapPin, StatusPill } from '@/design-system';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import { useOriginLocation } from '@/domain/addresses/use-origin-location';
import { centerDistance, centerDistrictLabel, centerInitials } from '@/domain/centers/labels';
import type { LocatedCenter } from '@/domain/centers/records';
import { CenterRating } from '@/widgets/centers/center-rating';

/** The top of a buying point's page: who it is, how far away and in which district. */
export function CenterHeading({ center }: { center: LocatedCenter }) {
  const t = useT();
  // Passed whole to centerDistance, which words the distance itself; nothing here computes with
  // coordinates.
  const place = useOriginLocation();

  // The dot before the distance separates it from the rating, so it depends on ratingCount: with 3
  // ratings the caption reads "· " and then the distance, with 0 it is the distance alone. The
  // walk-in pill appears only for centers that accept walk-ins.
  return (
    <View style={styles.heading}>
      <View style={styles.identity}>
        <Avatar initials={centerInitials(center.centerName)} tone="green" size={56} />
        <View style={styles.lines}>
          <Text accessibilityRole="header" numberOfLines={1} style={TYPE.title}>
            {center.centerName}
          </Text>
          <View style={styles.row}>
            <CenterRating center={center} withCount />
            <Text style={TYPE.caption}>
              {center.ratingCount > 0 ? '· ' : null}
              {centerDistance(center, place)}
            </Text>
            {center.acceptsWalkIns ? (
              <StatusPill dot tone="green">
                {t('Очиж тушаах')}
              </StatusPill>
            ) : null}
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.district}>
          <IconMapPin size={12} color={TOKENS.green} />
          <Text style={styles.districtName}>{centerDistrictLabel(center, t)}</Text>
        </View>
        <StatusPill dot tone="green">
          {t('Идэвхтэй')}
        </StatusPill>
      </View>
    </View>
  );
}

/**
 * The flex of lines gives the text column the width left beside the avatar, which lets a long name
 * be cut to its one line. Both rows wrap, so pills move to a new line on a narrow screen.
 */
const styles = StyleSheet.create({
  heading: { gap: 12 },
  identity: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  lines: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  district: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.greenSoft,
  },
  districtName: { ...TYPE.pill, color: TOKENS.green },
});
