import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { SP } from '@/design-system/theme';
import { useProducts } from '@/domain/shop/queries';

import { LinkedHeader } from './linked-header';
import { ProductCarousel } from './product-carousel';

/** The shop's corner of a home, where every press opens the shop; nothing without products. */
export function ShopSection({ role }: { role: Exclude<RoleGroup, 'collector'> }) {
  const t = useT();
  const { go } = useNav();
  const { products } = useProducts();
  if (products.length === 0) return null;

  const shop = `/${role}/shop`;

  return (
    <View>
      <LinkedHeader title={t('Дэлгүүр')} label={t('Бүгдийг')} href={shop} />
      <View style={styles.strip}>
        <ProductCarousel products={products} onPressProduct={() => go(shop)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: SP.xl },
});
