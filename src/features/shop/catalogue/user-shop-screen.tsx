import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, IconReceipt, SearchField, ToolbarLink } from '@/design-system';
import { roleAccent, SP, TOKENS } from '@/design-system/theme';
import { useProductCategories, useProducts } from '@/domain/shop/queries';
import type { Product } from '@/domain/shop/records';
import { Page } from '@/widgets/frames/page';

import { CART_HREF_FOR_ROLE, ORDERS_HREF_FOR_ROLE, type ShopRole } from '../paths';
import { CartButton } from './cart-button';
import { CategoryPicker } from './category-picker';
import { ProductDetailModal } from './product-detail-modal';
import { ProductGrid } from './product-grid';
import { visibleProducts } from './visible-products';

/** The catalogue: search, category filter and the grid of products. */
export function UserShopScreen({ role = 'user' }: { role?: ShopRole }) {
  const t = useT();
  const { go, back } = useNav();
  const accent = roleAccent(role);
  const { products, ...read } = useProducts();
  const { categories } = useProductCategories();
  const [search, setSearch] = useState('');
  const [categoryId, setCategoryId] = useState<string | null>(null);
  // The record as it stood at the tap, so that the sheet does not shift under the reader.
  const [opened, setOpened] = useState<Product | null>(null);
  const visible = useMemo(
    () => visibleProducts(products, categoryId, search),
    [products, categoryId, search],
  );

  const filters = (
    <View style={styles.filters}>
      <SearchField
        large
        value={search}
        onChangeText={setSearch}
        placeholder={t('Бараа хайх…')}
        clearLabel={t('Цэвэрлэх')}
        style={styles.search}
      />
      <HStack gap={SP.sm} justify="flex-end">
        <CategoryPicker
          categories={categories}
          value={categoryId}
          onChange={setCategoryId}
          accent={accent}
        />
        <ToolbarLink
          snug
          label={t('Миний захиалга')}
          icon={<IconReceipt size={17} color={accent.fg} />}
          accent={accent.fg}
          onPress={() => go(ORDERS_HREF_FOR_ROLE[role])}
        />
      </HStack>
    </View>
  );

  return (
    <Page
      title={t('Дэлгүүр')}
      onBack={back}
      action={<CartButton accent={accent} onPress={() => go(CART_HREF_FOR_ROLE[role])} />}
    >
      <ProductGrid
        header={filters}
        products={visible}
        read={read}
        accent={accent}
        onOpen={setOpened}
      />
      {opened ? (
        <ProductDetailModal
          product={opened}
          categories={categories}
          accent={accent}
          onClose={() => setOpened(null)}
        />
      ) : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  filters: { gap: 10, marginBottom: SP.md },
  search: { backgroundColor: TOKENS.card },
});
