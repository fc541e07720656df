import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtMntAfter } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system';
import { RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import type { Product } from '@/domain/shop/records';
import { isSoldOut } from '@/domain/shop/stock';

import { RatingLine } from '../reviews/rating-line';
import { ProductPicture } from './product-picture';

const PADDING = 10;
const BUTTON_HEIGHT = 40;

interface ProductCardProps {
  product: Product;
  accent: Accent;
  onOpen: (product: Product) => void;
}

/** One cell of the grid. Its button lies over the card, since a button may not hold another. */
export const ProductCard = memo(function ProductCard({
  product,
  accent,
  onOpen,
}: ProductCardProps) {
  const t = useT();
  const [pressed, setPressed] = useState(false);
  const soldOut = isSoldOut(product);
  const open = () => onOpen(product);

  return (
    <View style={[styles.card, pressed && styles.pressed]}>
      <Tap
        aria-label={product.name}
        pressedOpacity={1}
        onPress={open}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        style={styles.face}
      >
        <ProductPicture uri={product.imageUrls[0]} iconSize={34} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {product.name}
          </Text>
          <RatingLine compact product={product} />
          <Text style={styles.price}>{fmtMntAfter(product.priceMnt)}</Text>
        </View>
      </Tap>
      <Tap
        aria-label={`${product.name} — ${t('Үзэх')}`}
        disabled={soldOut}
        onPress={open}
        style={[styles.button, soldOut ? styles.soldOut : { backgroundColor: accent.fg }]}
      >
        <Text
          numberOfLines={1}
          style={[TYPE.strongSm, { color: soldOut ? TOKENS.inkSubtle : TOKENS.onBrand }]}
        >
          {soldOut ? t('Бараа дууссан') : t('Үзэх')}
        </Text>
      </Tap>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: '48%',
    overflow: 'hidden',
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  pressed: { opacity: 0.85 },
  face: { flexGrow: 1, paddingBottom: BUTTON_HEIGHT + PADDING },
  texts: { flexGrow: 1, gap: 4, padding: PADDING },
  name: { ...TYPE.medium, lineHeight: 18 },
  price: { ...TYPE.boldLg, color: TOKENS.price, marginTop: 'auto' },
  // A tap on the greyed button reaches the card beneath it.
  soldOut: { backgroundColor: TOKENS.chipBg, pointerEvents: 'none' },
  button: {
    position: 'absolute',
    left: PADDING,
    right: PADDING,
    bottom: PADDING,
    height: BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: RADIUS.pill,
  },
});
