import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { BottomSheet, HStack, IconButton, IconPlus, IconX, PrimaryButton } from '@/design-system';
import { SP, TOKENS, type Accent } from '@/design-system/theme';
import type { Product, ProductCategory } from '@/domain/shop/records';
import { countProductView } from '@/domain/shop/reviews';
import { isSoldOut } from '@/domain/shop/stock';
import { useCart } from '@/domain/shop/use-cart';

import { QtyStepper } from '../qty-stepper';
import { ProductReviewsBlock } from '../reviews/product-reviews-block';
import { ProductSummary } from './product-summary';

interface ProductDetailModalProps {
  product: Product;
  categories: readonly ProductCategory[];
  accent: Accent;
  onClose: () => void;
}

/** The sheet of one product, open for as long as it is mounted. Each opening counts as a view. */
export function ProductDetailModal({ categories, ...props }: ProductDetailModalProps) {
  const { product, accent, onClose } = props;
  const t = useT();
  const category = categories.find(({ categoryId }) => categoryId === product.categoryId);

  useEffect(() => countProductView(product.productId), [product.productId]);

  return (
    <BottomSheet label={product.name} maxHeight="92%" dim={0.4} onClose={onClose}>
      <ProductReviewsBlock
        product={product}
        accentFg={accent.fg}
        above={<ProductSummary product={product} category={category} accent={accent} />}
      />
      <IconButton
        icon={IconX}
        label={t('Хаах')}
        color={TOKENS.ink}
        background={TOKENS.card}
        onPress={onClose}
        style={styles.close}
      />
      <AddToCart {...props} />
    </BottomSheet>
  );
}

function AddToCart({ product, accent, onClose }: Omit<ProductDetailModalProps, 'categories'>) {
  const t = useT();
  const cart = useCart();
  const [qty, setQty] = useState(1);
  const soldOut = isSoldOut(product);

  function add() {
    cart.setQty(product.productId, cart.qtyOf(product.productId) + qty);
    onClose();
  }

  return (
    <HStack gap={SP.lg} style={styles.footer}>
      <QtyStepper
        qty={qty}
        onDec={() => setQty(Math.max(1, qty - 1))}
        onInc={() => setQty(qty + 1)}
      />
      <PrimaryButton
        accent={accent.fg}
        disabled={soldOut}
        leadingIcon={<IconPlus size={18} color={TOKENS.onBrand} />}
        onPress={add}
        style={styles.add}
      >
        {soldOut ? t('Бараа дууссан') : t('Сагсанд нэмэх')}
      </PrimaryButton>
    </HStack>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: SP.md, right: SP.md },
  footer: {
    padding: SP.xl,
    paddingTop: SP.md,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
  add: { flex: 1 },
});
