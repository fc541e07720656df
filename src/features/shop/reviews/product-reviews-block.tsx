import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, InlineNote, TextLink } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import { useProductReviews } from '@/domain/shop/queries';
import type { Product } from '@/domain/shop/records';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';

import { RatingLine } from './rating-line';
import { ReviewEditor } from './review-editor';
import { ReviewRow } from './review-row';
import { useOwnReview } from './use-own-review';

interface ProductReviewsBlockProps {
  product: Product;
  accentFg: string;
  /** What scrolls above the ratings: a virtualised list has to be the scroll area itself. */
  above: ReactNode;
}

/** A product's rating summary, the account's own review and the list of all reviews. */
export function ProductReviewsBlock({ product, accentFg, above }: ProductReviewsBlockProps) {
  const t = useT();
  const { reviews, mine, error } = useProductReviews(product.productId);
  const own = useOwnReview(product.productId, mine);

  const head = (
    <View style={styles.head}>
      <HStack wrap gap={6} justify="space-between">
        <Text accessibilityRole="header" style={TYPE.strong}>
          {t('Үнэлгээ, сэтгэгдэл')}
        </Text>
        <RatingLine product={product} />
      </HStack>
      {error ? <ReadFailedNote /> : null}
      {reviews.length === 0 && !own.editorShown ? (
        <InlineNote tone="info">{t('Худалдан авсан хүмүүс энд үнэлгээ үлдээнэ.')}</InlineNote>
      ) : null}
      {own.editorShown ? <ReviewEditor review={own} accentFg={accentFg} /> : null}
      {own.exists && !own.editorShown ? (
        <HStack gap={SP.xl}>
          <TextLink
            label={t('Үнэлгээгээ засах')}
            color={accentFg}
            onPress={() => own.setEditing(true)}
          />
          <TextLink
            label={t('Устгах')}
            color={TOKENS.red}
            disabled={own.busy}
            onPress={own.remove}
          />
        </HStack>
      ) : null}
    </View>
  );

  return (
    <FlatList
      data={reviews}
      keyExtractor={({ documentId }) => documentId}
      renderItem={({ item }) => <ReviewRow review={item} />}
      ListHeaderComponent={
        <>
          {above}
          {head}
        </>
      }
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: SP.md, padding: SP.xl, paddingBottom: SP.lg },
});
