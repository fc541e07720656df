import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { useSettled } from '@/core/use-settled';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { FrameList } from '@/widgets/frames/frame-list';

import { NoRows, useCells, type ListProps } from '../lists/rows-card';
import { AdminFrame, BODY_STYLE, type AdminFrameProps } from './admin-frame';

/** As many rows as fit between the search field and the keyboard. */
const ROWS_WHILE_TYPING = 6;
const TYPING_PAUSE_MS = 400;

export interface AdminListScreenProps<Row> extends AdminFrameProps, ListProps<Row> {
  /** Notes, figures, chips and forms above the list. They scroll with it. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Each row brings its own card, instead of all sharing one. */
  separate?: boolean;
  /** The page scrolls to its top whenever this takes a new value, as when a form opens there. */
  scrollTopKey?: string | number;
}

/** A console page around one virtualised list. Its children are its dialogs. */
export function AdminListScreen<Row>({
  read,
  rows,
  keyOf,
  renderRow,
  empty,
  errorText,
  header,
  footer,
  separate,
  scrollTopKey,
  children,
  ...frame
}: AdminListScreenProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  useEffect(() => {
    if (scrollTopKey !== undefined) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [scrollTopKey]);

  // A form or a note that comes or goes above the rows moves them under the finger.
  const [top, setTop] = useState<number>();
  const { shown, renderCell } = useCells({ read, rows, keyOf, renderRow }, top);

  // Each key may replace every row, so those out of sight wait for a pause in the typing.
  const searchText = frame.search ? frame.search.value : '';
  const typing = searchText !== useSettled(searchText, TYPING_PAUSE_MS);

  const cellStyle = (index: number) =>
    separate
      ? index > 0 && styles.spaced
      : [styles.cell, index === 0 && styles.first, index === shown.length - 1 && styles.last];

  return (
    <AdminFrame {...frame}>
      <FrameList
        ref={list}
        data={typing ? shown.slice(0, ROWS_WHILE_TYPING) : shown}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => renderCell(item, index, cellStyle(index))}
        windowSize={7}
        contentStyle={styles.content}
        ListHeaderComponent={
          header ? (
            <Stacked side="above" onHeight={setTop}>
              {header}
            </Stacked>
          ) : null
        }
        ListFooterComponent={footer ? <Stacked side="below">{footer}</Stacked> : null}
        ListEmptyComponent={<NoRows read={read} empty={empty} errorText={errorText} />}
      />
      {children}
    </AdminFrame>
  );
}

interface StackedProps {
  side: 'above' | 'below';
  onHeight?: (height: number) => void;
  children: ReactNode;
}

/** The empty `View` adds a gap towards the list, but only when the children render something. */
function Stacked({ side, onHeight, children }: StackedProps) {
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={styles.stacked}
    >
      {side === 'below' ? <View /> : null}
      {children}
      {side === 'above' ? <View /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: BODY_STYLE.padding },
  stacked: { gap: BODY_STYLE.gap },
  spaced: { marginTop: SP.md },
  cell: {
    overflow: 'hidden',
    borderWidth: 0.5,
    borderBottomWidth: 0,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  first: { borderTopLeftRadius: RADIUS.md, borderTopRightRadius: RADIUS.md },
  last: {
    borderBottomWidth: 0.5,
    borderBottomLeftRadius: RADIUS.md,
    borderBottomRightRadius: RADIUS.md,
  },
});
