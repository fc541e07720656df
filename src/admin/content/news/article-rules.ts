import { numberOrNone, numberText, textOrNone } from '@/admin/kit/format/field-texts';
import { coverProblem } from '@/admin/kit/uploads/cover';
import type { UploadFile } from '@/admin/kit/uploads/upload-file';
import type { NewsArticle } from '@/domain/news/records';
import { settings } from '@/settings';

const MOST_TAGS = 12;

export interface ArticleDraft {
  title: string;
  excerpt: string;
  body: string;
  titleEn: string;
  excerptEn: string;
  bodyEn: string;
  categoryEn: string;
  category: string;
  authorName: string;
  tags: string;
  facebookUrl: string;
  /** The day of publication in UTC, as "YYYY-MM-DD". */
  day: string;
  order: string;
  cover: UploadFile | null;
  published: boolean;
}

const utcDay = (date: Date | null | undefined) => date?.toISOString().slice(0, 10) ?? '';

/** The UTC midnight of a day that exists. The runtime alone would take 30 February for March. */
function midnightOf(day: string): number | undefined {
  const time = /^\d{4}-\d{2}-\d{2}$/.test(day) ? Date.parse(day) : NaN;
  return !Number.isNaN(time) && utcDay(new Date(time)) === day ? time : undefined;
}

export function draftOf(article: Partial<NewsArticle>): ArticleDraft {
  return {
    title: article.title ?? '',
    excerpt: article.excerpt ?? '',
    body: article.body ?? '',
    titleEn: article.titleEn ?? '',
    excerptEn: article.excerptEn ?? '',
    bodyEn: article.bodyEn ?? '',
    categoryEn: article.categoryEn ?? '',
    category: article.category ?? '',
    authorName: article.authorName ?? '',
    tags: article.tags?.join(', ') ?? '',
    facebookUrl: article.facebookUrl ?? '',
    day: utcDay(article.publishedAt),
    order: numberText(article.order),
    cover: null,
    published: article.published ?? true,
  };
}

export const BLANK_ARTICLE = draftOf({});

/** Why the draft cannot be saved, or null. */
export function draftProblem(draft: ArticleDraft): string | null {
  if (!draft.title.trim()) return 'Гарчиг оруулна уу.';
  if (!draft.body.trim()) return 'Агуулга оруулна уу.';
  const day = draft.day.trim();
  const isDay = !day || midnightOf(day) !== undefined;
  return coverProblem(draft.cover) ?? (isDay ? null : 'Огноог YYYY-MM-DD хэлбэрээр бичнэ.');
}

function tagsOf(text: string): string[] | undefined {
  if (!text.trim()) return undefined;
  const tags = text.split(',').map((tag) => tag.trim());
  return tags.filter(Boolean).slice(0, MOST_TAGS);
}

/** What a save sends, beside the id and a new cover. The stored day keeps its stored time. */
export function fieldsToSend(draft: ArticleDraft, storedTime: Date | null | undefined) {
  const day = draft.day.trim();

  return {
    title: draft.title.trim(),
    excerpt: textOrNone(draft.excerpt),
    body: draft.body.trim(),
    titleEn: draft.titleEn.trim(),
    excerptEn: draft.excerptEn.trim(),
    bodyEn: draft.bodyEn.trim(),
    categoryEn: draft.categoryEn.trim(),
    order: numberOrNone(draft.order),
    published: draft.published,
    publishedAt:
      day && storedTime && day === utcDay(storedTime) ? storedTime.getTime() : midnightOf(day),
    category: textOrNone(draft.category),
    tags: tagsOf(draft.tags),
    authorName: textOrNone(draft.authorName),
    facebookUrl: draft.facebookUrl.trim(),
  };
}

/** A warning about the link, which never blocks the save. It has no English form. */
export function facebookLinkNote(typed: string): string | null {
  const link = typed.trim().toLowerCase();
  if (!link) return null;
  if (!settings.facebookDomains.some((domain) => link.includes(domain))) {
    return 'Facebook нийтлэлийн холбоос биш байна. Шалгаад дахин тавина уу.';
  }
  return link.includes('/share/')
    ? 'Энэ бол Facebook-ийн богино холбоос — вэб дээр нийтлэл харагдахгүй. Нийтлэлийн огноо дээр дарж, хаягийн мөрөөс бүтэн холбоосыг хуулж тавина уу.'
    : null;
}

/** The status is matched in Mongolian, whatever the language. */
export const searchTexts = (article: NewsArticle) => [
  article.title,
  article.titleEn,
  article.excerpt,
  article.articleId,
  article.published ? 'нийтэлсэн' : 'нуусан',
  article.order ?? 0,
];
