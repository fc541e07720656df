import { articleDate, articleShare, newsText } from './article-text';
import { articleRecord } from './records';

const article = (stored: object) => articleRecord.read('a', { title: 'Гарчиг', ...stored });

test('each text falls back to the Mongolian by itself, and only for an English reader', () => {
  const mixed = article({ titleEn: '   ', body: 'Бие', bodyEn: ' Body', excerptEn: 'Short' });
  expect(newsText(mixed, 'en')).toEqual({ title: 'Гарчиг', body: ' Body', excerpt: 'Short' });
  expect(newsText(mixed, 'mn')).toEqual({ title: 'Гарчиг', body: 'Бие' });
});

test.each([
  [new Date(2024, 2, 15), '15 March 2024'],
  [undefined, '2 January 2024'],
  [null, '2 January 2024'],
  ['soon', ''],
])('the date of an article published at %p', (publishedAt, shown) => {
  const createdAt = new Date(2024, 0, 2);
  expect(articleDate(article({ publishedAt, createdAt }), 'en')).toBe(shown);
});

test.each([
  [{ facebookUrl: 'https://post.test/1', excerpt: 'Товч' }, 'Title\n\nhttps://post.test/1'],
  [{ facebookUrl: '', excerpt: 'Товч' }, 'Title\n\nТовч'],
  [{}, 'Title'],
])('sharing %j', (stored, message) => {
  const shared = articleShare(article({ titleEn: 'Title', ...stored }), 'en');
  expect(shared).toEqual({ title: 'Title', message });
});
