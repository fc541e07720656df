import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { FrameList } from '@/widgets/frames/frame-list';

import { ACard } from '../display/a-card';
import { EmptyNote, ReadGate } from '../lists/read-gate';
import { AdminFrame, BODY_STYLE, type AdminFrameProps } from './admin-frame';

interface AdminListScreenProps<Row> extends AdminFrameProps {
  /**
   * The read behind the rows; `empty` shows only once it has answered. A page that shows its own
   * loading and failure states leaves it out.
   */
  read?: ReadStatus;
  rows: readonly Row[];
  keyOf: (row: Row, index: number) => string;
  /** Return a memoised component, so that typing in the search or a form skips the rows. */
  renderRow: (row: Row, index: number) => ReactNode;
  /** A text, which may hold **bold** spans, or an element. Null leaves out the card too. */
  empty: ReactNode;
  /** The page's own text for a failed read. */
  errorText?: string;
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

  const shown = read?.error || read?.loading ? [] : rows;
  const note = typeof empty === 'string' ? <EmptyNote>{empty}</EmptyNote> : empty;
  const placeholder = read ? (
    <ReadGate read={read} errorText={errorText}>
      {note}
    </ReadGate>
  ) : (
    note
  );
  const cellStyle = (index: number) =>
    separate
      ? index > 0 && styles.spaced
      : [styles.cell, index === 0 && styles.first, index === shown.length - 1 && styles.last];

  return (
    <AdminFrame {...frame}>
      <FrameList
        ref={list}
        data={shown}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <View role="listitem" style={cellStyle(index)}>
            {renderRow(item, index)}
          </View>
        )}
        windowSize={7}
        contentStyle={styles.content}
        ListHeaderComponent={header ? <Stacked side="above">{header}</Stacked> : null}
        ListFooterComponent={footer ? <Stacked side="below">{footer}</Stacked> : null}
        ListEmptyComponent={placeholder ? <ACard pad={0}>{placeholder}</ACard> : null}
      />
      {children}
    </AdminFrame>
  );
}

/** The empty view adds one gap towards the list, and none when the children render nothing. */
function Stacked({ side, children }: { side: 'above' | 'below'; children: ReactNode }) {
  return (
    <View style={styles.stacked}>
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
