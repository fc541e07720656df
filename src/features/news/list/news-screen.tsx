import { useMemo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions } from 'react-native';

import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { EmptyState, HStack, IconFileText, InlineNote, LoaderScreen } from '@/design-system';
import { font, TOKENS } from '@/design-system/theme';
import { useNews } from '@/domain/news/queries';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';

import { BigCard, SmallCard } from './news-cards';
import { NewsControls } from './news-controls';
import { filterNews, isNarrowed, NO_NEWS_FILTER } from './news-filter';
import { GRID_GAP, newsRows, SIDE_MARGIN, smallCardWidth, type NewsRow } from './news-rows';

/** The published news, to search and to narrow by category and month. */
export function NewsScreen() {
  const t = useT();
  const { back } = useNav();
  const { news, loading, error } = useNews();
  const [filter, setFilter] = useState(NO_NEWS_FILTER);
  const matches = useMemo(() => filterNews(news, filter), [news, filter]);
  const rows = useMemo(() => newsRows(matches), [matches]);

  return (
    <Page title={t('Мэдээ')} onBack={back}>
      <FrameList
        data={rows}
        renderItem={({ item }) => <Row row={item} />}
        ListHeaderComponent={
          news.length > 0 ? (
            <NewsControls
              news={news}
              filter={filter}
              onChange={setFilter}
              matches={matches.length}
            />
          ) : null
        }
        ListEmptyComponent={
          <NoNews
            loading={loading}
            error={error}
            onReset={isNarrowed(filter) ? () => setFilter(NO_NEWS_FILTER) : undefined}
          />
        }
        contentStyle={styles.body}
      />
    </Page>
  );
}

function Row({ row }: { row: NewsRow }) {
  const t = useT();
  const width = smallCardWidth(useWindowDimensions().width);

  switch (row.kind) {
    case 'heading':
      return (
        <Text accessibilityRole="header" style={styles.heading}>
          {t(row.label)}
        </Text>
      );
    case 'big':
      return <BigCard article={row.article} />;
    case 'pair':
      return (
        <HStack wrap gap={GRID_GAP} align="stretch">
          {row.articles.map((article) => (
            <SmallCard key={article.articleId} article={article} width={width} />
          ))}
        </HStack>
      );
  }
}

interface NoNewsProps {
  loading: boolean;
  error: Error | null;
  /** Given while a filter is set. */
  onReset: (() => void) | undefined;
}

function NoNews({ loading, error, onReset }: NoNewsProps) {
  const t = useT();

  if (loading) return <LoaderScreen />;
  if (error) {
    return (
      <InlineNote>{`${t('Мэдээ ачаалахад алдаа гарлаа')}: ${t(failureMessage(error))}`}</InlineNote>
    );
  }
  return onReset ? (
    <EmptyState
      icon={IconFileText}
      title={t('Хайлтад тохирох мэдээ алга')}
      body={t('Өөр үгээр хайх эсвэл шүүлтүүрээ өөрчилнө үү.')}
      actionLabel={t('Бүгдийг харуулах')}
      onAction={onReset}
    />
  ) : (
    <EmptyState
      icon={IconFileText}
      title={t('Мэдээ алга')}
      body={t('Шинэ мэдээ удахгүй нэмэгдэнэ.')}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: GRID_GAP, padding: SIDE_MARGIN },
  heading: font(11.5, '700', TOKENS.inkMuted, {
    marginTop: GRID_GAP,
    letterSpacing: 0.8,
    textTransform: 'uppercase',
  }),
});
