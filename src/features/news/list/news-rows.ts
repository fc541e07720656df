import { MAX_W, SP } from '@/design-system/theme/tokens';
import type { NewsArticle } from '@/domain/news/records';

export const SIDE_MARGIN = SP.xl;
export const GRID_GAP = SP.md;
const MIN_SMALL_WIDTH = 140;

export type NewsRow = { key: string } & (
  | { kind: 'heading'; label: string }
  | { kind: 'big'; article: NewsArticle }
  | { kind: 'pair'; articles: NewsArticle[] }
);

const bigRow = (article: NewsArticle): NewsRow => ({
  kind: 'big',
  key: `big/${article.articleId}`,
  article,
});

function pairRows(articles: NewsArticle[]): NewsRow[] {
  return articles.flatMap(({ articleId }, index): NewsRow[] =>
    index % 2 === 0
      ? [{ kind: 'pair', key: `pair/${articleId}`, articles: articles.slice(index, index + 2) }]
      : [],
  );
}

function group(label: string, rows: NewsRow[]): NewsRow[] {
  return rows.length > 0 ? [{ kind: 'heading', key: label, label }, ...rows] : [];
}

/** The rows of the list: every pinned article large, then the first of the rest, then two abreast. */
export function newsRows(articles: readonly NewsArticle[]): NewsRow[] {
  const pinned = articles.filter((article) => article.pinned);
  const [lead, ...others] = articles.filter((article) => !article.pinned);
  return [
    ...group('Онцлох', pinned.map(bigRow)),
    ...group('Сүүлийн мэдээ', lead ? [bigRow(lead), ...pairRows(others)] : []),
  ];
}

export function smallCardWidth(windowWidth: number): number {
  const room = Math.min(windowWidth, MAX_W.content) - 2 * SIDE_MARGIN - GRID_GAP;
  return Math.max(MIN_SMALL_WIDTH, Math.floor(room / 2));
}
