import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, IconStar } from '@/design-system';
import { font, TOKENS, TYPE } from '@/design-system/theme';
import type { Product } from '@/domain/shop/records';

/** A product's average score and review count, and unless `compact` its views. Nothing if unrated. */
export function RatingLine({ product, compact }: { product: Product; compact?: boolean }) {
  const t = useT();
  const { ratingAvg, ratingCount, viewCount } = product;
  if (ratingCount === 0) return null;

  return (
    <HStack gap={4}>
      <IconStar size={compact ? 12 : 14} color={TOKENS.amber} fill={TOKENS.amber} />
      <Text style={font(compact ? 12 : 13, '600')}>
        {/* `toFixed` alone would round 4.35 down. */}
        {(Math.round(ratingAvg * 10) / 10).toFixed(1)}
        <Text style={TYPE.mutedXs}>{` (${ratingCount})`}</Text>
        {!compact && viewCount > 0 ? (
          <Text style={styles.views}>{` · ${viewCount} ${t('үзсэн')}`}</Text>
        ) : null}
      </Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  views: { ...TYPE.mutedXs, color: TOKENS.inkSubtle },
});
