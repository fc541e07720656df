import { StyleSheet, Text, View } from 'react-native';

import { IconStar } from '@/design-system';
import { font, TOKENS } from '@/design-system/theme';
import type { Center } from '@/domain/centers/records';

/** A star and the average; nothing for a point that nobody has rated. */
export function CenterRating({ center, withCount }: { center: Center; withCount?: boolean }) {
  if (center.ratingCount <= 0) return null;

  return (
    <View style={styles.rating}>
      <IconStar size={12} color={TOKENS.amber} fill={TOKENS.amber} />
      <Text style={styles.average}>
        {center.ratingAvg.toFixed(1)}
        {withCount ? ` (${center.ratingCount})` : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  average: font(12, '500'),
});
