import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtMntAfter } from '@/core/format/numbers';
import { IconShoppingBag, Picture, Tap } from '@/design-system';
import { font, RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import type { Product } from '@/domain/shop/records';
import { isSoldOut } from '@/domain/shop/stock';

import { CARD_PRESS_RETENTION, Marquee } from './marquee';
import { seededShuffle } from './seeded-shuffle';

interface ProductCarouselProps {
  products: readonly Product[];
  onPressProduct: (product: Product) => void;
}

/** Products in a drifting strip, shuffled once for the life of the carousel. */
export function ProductCarousel({ products, onPressProduct }: ProductCarouselProps) {
  const [seed] = useState(Math.random);
  const shuffled = useMemo(() => seededShuffle(products, seed), [products, seed]);
  if (shuffled.length === 0) return null;

  return (
    <Marquee
      items={shuffled}
      itemWidth={144}
      keyOf={({ productId }, position) => `${productId}-${position}`}
      renderItem={(product) => (
        <ProductCard product={product} onPress={() => onPressProduct(product)} />
      )}
    />
  );
}

function ProductCard({ product, onPress }: { product: Product; onPress: () => void }) {
  const { name, imageUrls, priceMnt } = product;

  return (
    <Tap
      aria-label={name}
      pressRetentionOffset={CARD_PRESS_RETENTION}
      onPress={onPress}
      style={styles.card}
      pressedStyle={styles.pressed}
    >
      <Picture
        uri={imageUrls[0]}
        fallback={<IconShoppingBag size={22} color={TOKENS.inkSubtle} />}
        style={styles.thumbnail}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.price}>
          {isSoldOut(product) ? '—' : fmtMntAfter(priceMnt)}
        </Text>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 8,
    padding: 12,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  pressed: { backgroundColor: TOKENS.bg },
  thumbnail: { width: 48, height: 48, borderRadius: RADIUS.md },
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: 4 },
  name: { ...TYPE.mediumXs, lineHeight: 16 },
  price: font(13.5, '700', TOKENS.price),
});
