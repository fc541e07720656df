import { TRANSLATORS } from '@/core/language/translate';
import { articleRecord } from '@/domain/news/records';

import {
  categoryOptions,
  filterNews,
  isNarrowed,
  monthOptions,
  NO_NEWS_FILTER,
} from './news-filter';
import { newsRows, smallCardWidth } from './news-rows';

const NEWS = Object.entries({
  a: { title: 'Шил', titleEn: 'Glass', category: 'Ус', publishedAt: new Date(2024, 0, 31) },
  b: { title: 'Цаас', category: ' Хог ', categoryEn: 'Waste', publishedAt: new Date(2024, 1, 1) },
  c: { title: 'Өвөл', body: 'шил', tags: ['шил'], category: 'Хог', categoryEn: 'Rubbish' },
  d: { title: 'Лааз', categoryEn: 'Cans', pinned: true, createdAt: new Date(2024, 1, 9) },
  e: { title: 'Зэс' },
}).map(([id, stored]) => articleRecord.read(id, stored));

test.each([
  [{ search: ' ШИЛ ' }, 'a'],
  [{ search: 'glass' }, 'a'],
  [{ category: 'Хог' }, 'bc'],
  [{ month: '2024-02' }, 'bd'],
  [{ category: 'Хог', month: '2024-02', search: 'өвөл' }, ''],
])('the filter %j leaves "%s"', (filter, ids) => {
  const left = filterNews(NEWS, { ...NO_NEWS_FILTER, ...filter });
  expect(left.map(({ articleId }) => articleId).join('')).toBe(ids);
});

test('a search of blanks narrows nothing', () => {
  expect(isNarrowed({ ...NO_NEWS_FILTER, search: '  ' })).toBe(false);
});

test('the options count what they hold, and leave out articles that have none', () => {
  expect(categoryOptions(NEWS, 'en')).toEqual([
    { id: 'Хог', label: 'Waste (2)' },
    { id: 'Ус', label: 'Ус (1)' },
  ]);
  expect(monthOptions(NEWS, TRANSLATORS.en).map(({ label }) => label)).toEqual([
    'February 2024 (2)',
    'January 2024 (1)',
  ]);
});

test('pinned articles lead, then one large card, then small ones two abreast', () => {
  const [a, b, c, d, e] = NEWS;
  expect(newsRows(NEWS)).toMatchObject([
    { label: 'Онцлох' },
    { article: d },
    { label: 'Сүүлийн мэдээ' },
    { article: a },
    { articles: [b, c] },
    { articles: [e] },
  ]);
  expect(newsRows(NEWS.filter(({ pinned }) => pinned))).toHaveLength(2);
  expect([320, 361, 900].map(smallCardWidth)).toEqual([140, 154, 274]);
});
