import { yearMonthDay } from '@/core/format/dates';
import type { AppLanguage } from '@/core/language/translate';

import type { NewsArticle } from './records';

/** An article's texts for a reader. In English each falls back to the Mongolian by itself. */
export function newsText(article: NewsArticle, lang: AppLanguage) {
  const english = (text: string | undefined) => (lang === 'en' && text?.trim() ? text : undefined);
  return {
    title: english(article.titleEn) ?? article.title,
    excerpt: english(article.excerptEn) ?? article.excerpt,
    body: english(article.bodyEn) ?? article.body,
    category: english(article.categoryEn) ?? article.category,
  };
}

/** What a search looks through: the title, excerpt and category in both languages. */
export function newsSearchText(article: NewsArticle): string {
  const { title, titleEn, excerpt, excerptEn, category, categoryEn } = article;
  return [title, titleEn, excerpt, excerptEn, category, categoryEn].join(' ');
}

/** The creation time stands in only where staff gave no date, not for one that is unreadable. */
function publishDate({ publishedAt, createdAt }: NewsArticle) {
  return publishedAt === undefined ? createdAt : publishedAt;
}

/** When an article was published; 0 when that is not known. */
export function articleMs(article: NewsArticle): number {
  return publishDate(article)?.getTime() ?? 0;
}

/** The day an article was published, as a label; empty when it is not known. */
export function articleDate(article: NewsArticle, lang: AppLanguage): string {
  const date = publishDate(article);
  return date ? yearMonthDay(date, lang) : '';
}

/** What sharing an article sends: its title, then its Facebook post or else its excerpt. */
export function articleShare(article: NewsArticle, lang: AppLanguage) {
  const { title, excerpt = '' } = newsText(article, lang);
  const { facebookUrl } = article;
  const message = facebookUrl ? `${title}\n\n${facebookUrl}` : `${title}\n\n${excerpt}`.trim();
  return { title, message };
}
