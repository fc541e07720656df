import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card } from '@/design-system';
import { SP } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { SHOP_HREF_FOR_ROLE, type ShopRole } from '../paths';
import { CartPanel } from './cart-panel';
import { useShop } from './use-shop';

/** The cart and its checkout. */
export function ShopCartScreen({ role = 'user' }: { role?: ShopRole }) {
  const t = useT();
  const { back } = useNav();
  const shop = useShop(role);

  return (
    <Page
      title={shop.count > 0 ? `${t('Сагс')} (${shop.count})` : t('Сагс')}
      onBack={() => back(SHOP_HREF_FOR_ROLE[role])}
    >
      <FrameScroll contentStyle={styles.content}>
        <Card style={styles.card}>
          <CartPanel shop={shop} />
        </Card>
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: SP.lg },
  card: { gap: SP.md },
});
