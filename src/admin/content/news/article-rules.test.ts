import {
  BLANK_ARTICLE,
  draftOf,
  draftProblem,
  facebookLinkNote,
  fieldsToSend,
} from './article-rules';

const PUBLISHED = new Date('2026-01-31T22:15:00Z');
const OPENED = draftOf({ title: 'T', body: 'B', publishedAt: PUBLISHED });

test.each([
  ['2026-01-31', PUBLISHED.getTime()],
  ['2024-02-29 ', Date.UTC(2024, 1, 29)],
  ['', undefined],
])('the day "%s" is sent as %s', (day, time) => {
  expect(draftProblem({ ...OPENED, day })).toBeNull();
  expect(fieldsToSend({ ...OPENED, day }, PUBLISHED).publishedAt).toBe(time);
});

test.each(['2026-02-30', '2026-13-01', '2026-1-31', '31.01.2026', '2026'])(
  '%s is no day',
  (day) => {
    expect(draftProblem({ ...OPENED, day })).toBe('Огноог YYYY-MM-DD хэлбэрээр бичнэ.');
  },
);

test.each([
  [' a, ,b ,', ['a', 'b']],
  [[...'abcdefghijklmno'].join(), [...'abcdefghijkl']],
  [' ', undefined],
])('the tags "%s" are sent as %j', (tags, sent) => {
  expect(fieldsToSend({ ...BLANK_ARTICLE, tags }, undefined).tags).toEqual(sent);
});

test.each([
  [' ', 'none'],
  ['https://www.FaceBook.com/velmora/posts/1', 'none'],
  ['https://fb.watch/shared', 'none'],
  ['https://facebook.com/Share/p/1', 'богино холбоос'],
  ['https://example.com/share/1', 'холбоос биш'],
])('the link "%s" gets the note: %s', (link, note) => {
  expect(facebookLinkNote(link) ?? 'none').toContain(note);
});
