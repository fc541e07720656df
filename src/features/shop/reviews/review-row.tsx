import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack, StarRating } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Review } from '@/domain/shop/records';

/** One review in a product's list. */
export const ReviewRow = memo(function ReviewRow({ review }: { review: Review }) {
  return (
    <View style={styles.row}>
      <HStack gap={SP.sm}>
        <StarRating value={review.score} size={12} gap={2} />
        <Text numberOfLines={1} style={styles.author}>
          {review.authorName}
        </Text>
      </HStack>
      {review.text ? <Text style={TYPE.prose}>{review.text}</Text> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    gap: 4,
    marginHorizontal: SP.xl,
    paddingVertical: 10,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
  author: { ...TYPE.tagLg, flex: 1 },
});
