import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { Loaded, Loader } from '@/design-system';
import { SP, type Accent } from '@/design-system/theme';
import type { Product } from '@/domain/shop/records';
import { FrameList } from '@/widgets/frames/frame-list';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { ProductCard } from './product-card';

/** Rows of two cards: a little more than fills a phone. */
const FIRST_ROWS = 3;

interface ProductGridProps {
  /** Scrolls with the cards, above them. */
  header: ReactElement;
  products: readonly Product[];
  read: ReadStatus;
  accent: Accent;
  onOpen: (product: Product) => void;
}

/** The products two to a row. Only the rows near the screen are rendered. */
export function ProductGrid({ header, products, read, accent, onOpen }: ProductGridProps) {
  const t = useT();

  return (
    <FrameList
      data={products}
      numColumns={2}
      keyExtractor={({ productId }) => productId}
      renderItem={({ item }) => <ProductCard product={item} accent={accent} onOpen={onOpen} />}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={FIRST_ROWS}
      windowSize={7}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Loaded
          loading={read.loading}
          error={read.error}
          onRetry={read.retry}
          placeholder={<Loader color={accent.fg} style={styles.loader} />}
        >
          <ShellEmptyState text={t('Одоогоор бараа алга байна.')} />
        </Loaded>
      }
      columnWrapperStyle={styles.row}
      contentStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: SP.lg },
  row: { justifyContent: 'space-between', marginBottom: SP.md },
  loader: { paddingVertical: 40 },
});
