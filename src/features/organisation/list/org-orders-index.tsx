import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useRefreshing } from '@/core/use-refreshing';
import { Card, FilterChip, ScrollArea, SegmentedTabs, Tap } from '@/design-system';
import { MAX_W, ORG_ACCENT, RADIUS, SP, TYPE } from '@/design-system/theme';
import { useMyPickupOrders } from '@/domain/orders/queries';
import { OrgOrderCard } from '@/features/organisation/org-order-card';
import { useOrderCatalogue } from '@/features/organisation/use-order-catalogue';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';

import { StartTiles } from './start-tiles';
import { useOrderList, type OrderList } from './use-order-list';

/** The orders tab: an organisation's active and past pickups. */
export function OrgOrdersIndex() {
  const t = useT();
  const { back } = useNav();
  const { orders, loading, error, retry } = useMyPickupOrders();
  const refresh = useRefreshing(async () => retry());
  const catalogue = useOrderCatalogue();
  const list = useOrderList(orders);
  const isActive = list.segment === 'active';

  function emptyText() {
    if (loading) return t('Уншиж байна…');
    if (error) return t('Уншихад алдаа гарлаа. Доош татаж дахин оролдоно уу.');
    return t(list.filter.emptyText);
  }

  return (
    <Page role="org" title={t('Захиалга')} onBack={() => back('/org')}>
      <ListControls list={list} />
      <FrameList
        {...refresh}
        accentRole="org"
        data={list.shown}
        keyExtractor={(order) => order.orderId}
        renderItem={({ item }) => <OrgOrderCard dense order={item} catalogue={catalogue} />}
        ListHeaderComponent={isActive ? <StartTiles /> : null}
        ListEmptyComponent={
          <Card>
            <Text style={styles.empty}>{emptyText()}</Text>
          </Card>
        }
        ListFooterComponent={isActive && list.hiddenCount > 0 ? <HiddenNote list={list} /> : null}
        contentStyle={styles.list}
      />
    </Page>
  );
}

const withCount = (label: string, count: number) => (count > 0 ? `${label} (${count})` : label);

function ListControls({ list }: { list: OrderList }) {
  const t = useT();

  return (
    <View style={styles.controls}>
      <SegmentedTabs
        variant="underline"
        accent={ORG_ACCENT.fg}
        height={44}
        fontSize={14}
        segments={[
          { id: 'active', label: withCount(t('Идэвхтэй'), list.counts.active) },
          { id: 'past', label: withCount(t('Өмнөх'), list.counts.past) },
        ]}
        value={list.segment}
        onChange={list.setSegment}
      />
      <ScrollArea horizontal contentContainerStyle={styles.chips}>
        {list.filters.map((filter) => (
          <FilterChip
            key={filter.label}
            active={filter === list.filter}
            onPress={() => list.choose(filter)}
          >
            {t(filter.label)}
          </FilterChip>
        ))}
      </ScrollArea>
    </View>
  );
}

function HiddenNote({ list: { hiddenCount, showAll } }: { list: OrderList }) {
  const t = useT();
  const hidden = `${t('Шүүлтүүрээр')} ${hiddenCount} ${t('захиалга нуугдсан', hiddenCount)}`;

  return (
    <Tap onPress={showAll} style={styles.note}>
      <Text style={styles.noteText}>{`${hidden} · ${t('Бүгдийг харах')}`}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  controls: { width: '100%', maxWidth: MAX_W.content, alignSelf: 'center' },
  chips: { gap: 6, paddingVertical: 10, paddingHorizontal: SP.xl },
  list: { gap: 10, paddingTop: 2, paddingHorizontal: SP.xl, paddingBottom: SP.xxl },
  empty: { ...TYPE.muted, paddingVertical: SP.md, textAlign: 'center' },
  note: { padding: SP.md, borderRadius: RADIUS.md, backgroundColor: ORG_ACCENT.soft },
  noteText: { ...TYPE.tagLg, color: ORG_ACCENT.fg, textAlign: 'center' },
});
