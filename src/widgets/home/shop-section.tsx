import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { SectionHeader, SeeAllLink } from '@/design-system';
import { roleAccent, SP } from '@/design-system/theme';
import { useProducts } from '@/domain/shop/queries';

import { ProductCarousel } from './product-carousel';

/** The shop's corner of a home, where every press opens the shop; nothing without products. */
export function ShopSection({ role }: { role: Exclude<RoleGroup, 'collector'> }) {
  const t = useT();
  const { go } = useNav();
  const { products } = useProducts();
  if (products.length === 0) return null;

  const openShop = () => go(`/${role}/shop`);

  return (
    <View>
      <SectionHeader
        action={<SeeAllLink label={t('Бүгдийг')} accent={roleAccent(role).fg} onPress={openShop} />}
      >
        {t('Дэлгүүр')}
      </SectionHeader>
      <View style={styles.strip}>
        <ProductCarousel products={products} onPressProduct={openShop} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: SP.xl },
});
