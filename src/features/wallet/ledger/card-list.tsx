import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card, Divider, SectionHeader } from '@/design-system';
import { SP } from '@/design-system/theme';
import { FrameList } from '@/widgets/frames/frame-list';

/** More than a card's corners and shadow take up. */
const OVERHANG = 40;

interface CardListProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderRow: (item: Item) => ReactNode;
  /** The card's section title. */
  heading?: string;
  /** Shown in place of the card while there are no items. */
  empty: ReactNode;
  /** One more row under the items. */
  lastRow?: ReactNode;
  /** Everything that scrolls above the card. */
  children: ReactNode;
}

/** A screen's body that ends in one long card of rows, of which only those in view are rendered. */
export function CardList<Item>({
  items,
  keyOf,
  renderRow,
  heading,
  empty,
  lastRow,
  children,
}: CardListProps<Item>) {
  return (
    <FrameList
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Slice first={index === 0} last={!lastRow && index === items.length - 1}>
          {renderRow(item)}
        </Slice>
      )}
      ListHeaderComponent={
        <View>
          {children}
          {heading ? <SectionHeader>{heading}</SectionHeader> : null}
        </View>
      }
      ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
      ListFooterComponent={lastRow ? <Slice last>{lastRow}</Slice> : null}
    />
  );
}

interface SliceProps {
  first?: boolean;
  last: boolean;
  children: ReactNode;
}

/** Each row clips a card that is taller than itself, so that the edges and the shadow join up. */
function Slice({ first, last, children }: SliceProps) {
  return (
    <View style={[styles.slice, last && styles.lastSlice]}>
      <Backing first={first} last={last} />
      {children}
    </View>
  );
}

const Backing = memo(function Backing({ first, last }: Omit<SliceProps, 'children'>) {
  return (
    <>
      <Card style={[styles.surface, first && styles.top, last && styles.bottom]}>{null}</Card>
      {first ? null : <Divider />}
    </>
  );
});

const styles = StyleSheet.create({
  empty: { paddingHorizontal: SP.xl, paddingBottom: SP.xxl },
  slice: { overflow: 'hidden', paddingHorizontal: SP.xl },
  lastSlice: { paddingBottom: SP.xxl },
  surface: { position: 'absolute', top: -OVERHANG, bottom: -OVERHANG, left: SP.xl, right: SP.xl },
  top: { top: 0 },
  bottom: { bottom: SP.xxl },
});
