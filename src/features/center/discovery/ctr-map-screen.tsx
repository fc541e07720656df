import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useKeyboardRaised } from '@/design-system';
import { CTR_ACCENT, MAX_W, SP, TYPE } from '@/design-system/theme';
import { useNearbyOrders } from '@/domain/orders/queries';
import { CtrShell } from '@/widgets/frames/shell';
import { ViewModeSwitch, type ViewMode } from '@/widgets/maps/view-mode-switch';

import { CtrOrderFilterButton } from '../filter/ctr-order-filter-button';
import { OrderSearchField } from '../filter/order-search-field';
import { SEARCHABLE_FROM, useOrderSearch } from '../filter/use-order-search';
import { useOrderPricing } from '../order/use-order-pricing';
import { DiscoveryMap } from './discovery-map';
import { NearbyList } from './nearby-list';

/** Where a buying point finds work: every unclaimed order, nearest first, on a map or as a list. */
export function CtrMapScreen() {
  const t = useT();
  const { back } = useNav();
  const { origin, ...open } = useNearbyOrders();
  const pricing = useOrderPricing();
  const search = useOrderSearch(open.orders, pricing.matName);
  const [mode, setMode] = useState<ViewMode>('map');
  // Above the keyboard, the results get all the room that the search can spare.
  const typing = useKeyboardRaised();

  // An active search keeps its field visible, however short the list gets.
  const searchable = open.orders.length >= SEARCHABLE_FROM || search.text !== '';
  // The map's sheet is too low to show a failure with its retry button.
  const failed = open.error !== null && open.orders.length === 0;
  const rows = (
    <NearbyList open={open} shown={search.shown} pricing={pricing} compact={mode === 'map'} />
  );

  return (
    <CtrShell showBack fillBody title={t('Захиалга авах')} onBack={() => back('/ctr')}>
      <View style={styles.controls}>
        {typing ? null : (
          <Text style={styles.intro}>
            {t('Ойролцоох, хэн ч аваагүй захиалгууд. Нэгийг нь сонгоод авна уу.')}
          </Text>
        )}
        {searchable ? <OrderSearchField search={search} /> : null}
        <CtrOrderFilterButton
          value={search.filter}
          onChange={search.setFilter}
          orders={open.orders}
          materials={pricing.materials}
        />
        {typing ? null : <ViewModeSwitch mode={mode} onChange={setMode} accent={CTR_ACCENT.fg} />}
      </View>
      {mode === 'map' && !failed ? (
        <DiscoveryMap origin={origin} orders={search.shown} loading={open.loading} covered={typing}>
          {rows}
        </DiscoveryMap>
      ) : (
        rows
      )}
    </CtrShell>
  );
}

const styles = StyleSheet.create({
  controls: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_W.content,
    gap: SP.sm,
    paddingVertical: SP.md,
    paddingHorizontal: SP.lg,
  },
  intro: { ...TYPE.muted, lineHeight: 18 },
});
