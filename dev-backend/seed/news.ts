/*
 * Writes a set of articles and a short comment thread under one of them. The article helper
 * supplies defaults and dates, and each draft overrides what it needs to. The drafts vary in what
 * they leave out, such as the excerpt, the cover or the English body, so code that reads these
 * records has to cope without those fields.
 */
import type { NewsArticle } from '@/domain/news/records';
import { settings } from '@/settings';

import { ago } from '../engine/clock';
import type { Stored } from '../engine/collection';
import { articles, newsComments } from '../functions/news';
import { ACCOUNTS } from './accounts';
import { picture } from './pictures';

/**
 * Only title and body are required; the rest may be left to the defaults in article or stay
 * absent.
 */
type Draft = Pick<NewsArticle, 'title' | 'body'> & Partial<Stored<NewsArticle, 'articleId'>>;

/**
 * Spread into a draft, each of these sets the category in both languages at once, so the pair
 * can't get mixed up.
 */
const ADVICE = { category: 'Зөвлөгөө', categoryEn: 'Tips' };
const SERVICE = { category: 'Үйлчилгээ', categoryEn: 'Service' };
const NATURE = { category: 'Байгаль орчин', categoryEn: 'Environment' };

function article(articleId: string, daysAgo: number, draft: Draft): void {
  // The order is worked out before the article is stored, so the first gets 0 and the second 10.
  // Creation is put one day before publication: 'schools' is published 9 days ago and created 10
  // days ago. Because the draft comes last, its tags and reaction counts replace the empty
  // defaults.
  articles.set(articleId, {
    order: articles.all().length * 10,
    published: true,
    pinned: false,
    tags: [],
    reactionCounts: {},
    createdAt: ago({ days: daysAgo + 1 }),
    publishedAt: ago({ days: daysAgo }),
    ...draft,
  });
}

export function seedNews(): void {
  article('schools', 9, {
    ...NATURE,
    pinned: true,
    title: 'Сурагчид гурван тонн цаас цуглууллаа',
    titleEn: 'Pupils collect three tonnes of paper',
    excerpt: 'Сургуулийн хөтөлбөрийн эхний улирал хүлээлтээс давлаа.',
    excerptEn: 'The first term of the school programme beat every expectation.',
    body: 'Сурагчид хуучин дэвтэр, хайрцгаа долоо хоног бүр сургуульдаа тушааж оноо цуглууллаа.\n\nЦугларсан цаас дотоодын үйлдвэрт очиж, шинэ дэвтэр болон эргэж ирнэ.',
    bodyEn:
      'Every week pupils handed in old notebooks and boxes at school, and earned points for them.\n\nThe paper goes to a local mill and comes back as new notebooks.',
    authorName: 'Velmora',
    tags: ['сургууль', 'цаас', 'хөтөлбөр'],
    facebookUrl: `${settings.social.facebook}/velmora/posts/1001`,
    coverUrl: picture('news-schools', { emoji: '📚', tone: 'violet' }),
    reactionCounts: { love: 48, adore: 17, wow: 6 },
  });
  article('new-points', 2, {
    ...SERVICE,
    title: 'Хан-Уулд хоёр шинэ цэг нээгдлээ',
    titleEn: 'Two new buying points open in Khan-Uul',
    excerpt: 'Хуванцар, шил, лаазаа гэрээсээ холгүй тушаагаарай.',
    excerptEn: 'Hand in plastic, glass and cans close to home.',
    body: 'Шинэ цэгүүдийн хаяг, цагийн хуваарийг газрын зургаас хараарай.',
    bodyEn: 'Find their addresses and opening hours on the map.',
    coverUrl: picture('news-new-points', { emoji: '📍', tone: 'blue' }),
    reactionCounts: { love: 12 },
  });
  article('bottles', 16, {
    ...ADVICE,
    title: 'Хуванцар саваа тушаахын өмнөх гурван алхам',
    titleEn: 'Three steps before you hand in plastic bottles',
    body: '1. Зайлна.\n2. Бөглөөг нь салгана.\n3. Хавтгайлна.',
    bodyEn: '1. Rinse.\n2. Take off the cap.\n3. Flatten.',
    coverUrl: picture('news-bottles', { emoji: '🧴' }),
  });
  // Has an English title but no bodyEn, which gives an article that is only partly translated.
  article('batteries', 41, {
    ...ADVICE,
    title: 'Хуучин батарейгаа хогийн саванд бүү хий',
    titleEn: 'Keep old batteries out of the bin',
    body: 'Батарейгаа хуурай, битүү саванд тусад нь цуглуулаад цэгт тушаагаарай.',
    coverUrl: picture('news-batteries', { emoji: '🔋', tone: 'amber' }),
  });
  article('river', 75, {
    ...NATURE,
    title: 'Сэлбийн эргээс 600 кг дахивар түүлээ',
    titleEn: '600 kg of recyclables picked up along the Selbe',
    body: 'Цэвэрлэгээнд оролцсон бүх сайн дурынхандаа баярлалаа.',
  });
  // With 0 days it still gets a publishedAt of the present moment; the published flag alone marks
  // it as a draft.
  article('draft', 0, { title: 'Оны тайлан', body: 'Удахгүй.', published: false });

  // Posted oldest first. Both ages have to stay below the article's 9 days, or a comment would
  // come before publication.
  const thread = newsComments('schools');
  thread.post(ACCOUNTS.household2.uid, 'Манай охин оролцсон. Бахархаж байна!', ago({ days: 8 }));
  thread.post(ACCOUNTS.org.uid, 'Дараагийн улиралд бид ч нэгдэнэ.', ago({ days: 5 }));
}
