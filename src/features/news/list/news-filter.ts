import { monthKey } from '@/core/format/calendar';
import { compareMn } from '@/core/format/collator';
import { monthsPresent } from '@/core/format/day-groups';
import { matchesText } from '@/core/format/search';
import type { AppLanguage, Translate } from '@/core/language/translate';
import { articleMs, newsSearchText, newsText } from '@/domain/news/article-text';
import type { NewsArticle } from '@/domain/news/records';

export interface NewsFilter {
  search: string;
  /** In Mongolian whatever the reader's language, so that it holds when that changes. */
  category: string | null;
  month: string | null;
}

export const NO_NEWS_FILTER: NewsFilter = { search: '', category: null, month: null };

const categoryKey = ({ category = '' }: NewsArticle) => category.trim();

export function isNarrowed({ search, category, month }: NewsFilter): boolean {
  return search.trim() !== '' || category !== null || month !== null;
}

export function filterNews(news: readonly NewsArticle[], { search, category, month }: NewsFilter) {
  return news.filter(
    (article) =>
      (category === null || categoryKey(article) === category) &&
      (month === null || monthKey(articleMs(article)) === month) &&
      matchesText(search, newsSearchText(article)),
  );
}

/** The categories in use, most articles first. Each takes its label from its first article. */
export function categoryOptions(news: readonly NewsArticle[], lang: AppLanguage) {
  const found = new Map<string, { id: string; name: string; count: number }>();
  for (const article of news) {
    const id = categoryKey(article);
    const known = found.get(id);
    if (known) known.count += 1;
    else if (id)
      found.set(id, { id, name: newsText(article, lang).category?.trim() || id, count: 1 });
  }
  return [...found.values()]
    .sort((a, b) => b.count - a.count || compareMn(a.name, b.name))
    .map(({ id, name, count }) => ({ id, label: `${name} (${count})` }));
}

/** The months in which something was published, newest first. */
export function monthOptions(news: readonly NewsArticle[], t: Translate) {
  const dated = news.filter((article) => articleMs(article) > 0);
  return monthsPresent(dated, articleMs, t);
}
