import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { fmtMntAfter } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { font, MAX_W, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import type { Product, ProductCategory } from '@/domain/shop/records';
import { isSoldOut } from '@/domain/shop/stock';

import { ProductPicture } from './product-picture';

const BAG_SIZE = 64;

function stockLine(product: Product, t: Translate): string {
  if (isSoldOut(product)) return t('Бараа дууссан');
  if (product.stock === undefined) return t('Хязгааргүй');
  return `${t('Нөөц')}: ${product.stock} ${t('ширхэг')}`;
}

interface ProductSummaryProps {
  product: Product;
  category: ProductCategory | undefined;
  accent: Accent;
}

/** A product's pictures, name, price, stock and description. */
export function ProductSummary({ product, category, accent }: ProductSummaryProps) {
  const t = useT();

  return (
    <>
      <PicturePager urls={product.imageUrls} />
      <View style={styles.texts}>
        {category ? <Text style={[TYPE.tag, { color: accent.fg }]}>{category.name}</Text> : null}
        <Text accessibilityRole="header" style={TYPE.titleSm}>
          {product.name}
        </Text>
        <Text style={styles.price}>{fmtMntAfter(product.priceMnt)}</Text>
        <Text style={[TYPE.caption, isSoldOut(product) && styles.soldOut]}>
          {stockLine(product, t)}
        </Text>
        {product.description ? <Text style={styles.description}>{product.description}</Text> : null}
      </View>
    </>
  );
}

function PicturePager({ urls }: { urls: readonly string[] }) {
  const width = Math.min(useWindowDimensions().width, MAX_W.sheet);
  if (urls.length < 2) return <ProductPicture uri={urls[0]} iconSize={BAG_SIZE} />;

  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
      {urls.map((uri, page) => (
        <ProductPicture key={page} uri={uri} iconSize={BAG_SIZE} width={width} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 6, paddingTop: SP.lg, paddingHorizontal: SP.xl },
  price: font(20, '700', TOKENS.price),
  soldOut: { color: TOKENS.red },
  description: { ...TYPE.plain, marginTop: 4, lineHeight: 21 },
});
