import { changesOver } from '@/core/edits';
import { TRANSLATORS } from '@/core/language/translate';
import { courseRecord } from '@/domain/courses/records';

import { BLANK_COURSE, courseMeta, draftOf, draftProblem, fieldsToSend } from './course-rules';
import { lessonMeta, moved, patched } from './lesson-rules';

const { en, mn } = TRANSLATORS;
const HANDOUT = { id: 'h', name: 'Sheet', url: 'sheet.pdf' };

const COURSE = courseRecord.read('c', {
  title: 'Compost',
  category: 'event',
  priceMnt: 25_000,
  confirmedCount: 3,
  capacity: 20,
  imageUrls: ['one', 'two'],
  imagePublicIds: ['first'],
  lessons: [
    { id: 'b', title: ' ', order: 1, posterUrl: 'poster', durationSec: 90 },
    { id: 'a', title: 'A' },
  ],
});

test.each([
  [{ title: ' ' }, 'Гарчиг оруулна уу.'],
  [{ price: '9'.repeat(400) }, 'Зөв үнэ оруулна уу (үнэгүй бол 0).'],
  [{ cover: { uri: '', name: '', type: 'video/mp4' } }, 'Нүүр зураг нь зураг файл байх ёстой.'],
  [{ price: '' }, null],
])('a course is checked before it is saved: %#', (change, problem) => {
  expect(draftProblem({ ...BLANK_COURSE, title: 'T', ...change })).toBe(problem);
});

test('a course is saved back as it is stored, and without lessons whose sources are unread', () => {
  expect(fieldsToSend(draftOf(COURSE), en)).toEqual({
    category: 'event',
    title: 'Compost',
    priceMnt: 25_000,
    capacity: 20,
    published: false,
    imageUrls: ['one', 'two'],
    imagePublicIds: ['first', ''],
  });
  expect(fieldsToSend({ ...BLANK_COURSE, capacity: '0' }, en)).toMatchObject({
    priceMnt: 0,
    capacity: 0,
    lessons: [],
  });
  expect(courseMeta(COURSE, mn)).toBe('Эвэнт · 25,000₮ · Бүртгэл: 3/20');
});

test('lessons take their sources, but a video removed while those were read stays removed', () => {
  const base = draftOf(COURSE);
  const lessons = patched(base.lessons, 'a', { videoUrl: '', videoPublicId: '' });
  const sources = [
    { id: 'a', videoUrl: 'a.mp4', videoPublicId: 'a', materials: [] },
    { id: 'b', videoUrl: 'b.mp4', videoPublicId: 'b', materials: [HANDOUT] },
  ];
  const whole = draftOf({ ...COURSE, sources });
  const values = changesOver(whole, { base, values: { ...base, lessons } });

  expect(values.lessons.map((lesson) => lessonMeta(lesson, en))).toEqual([
    'no video',
    'has a video · 1 material · 2 min',
  ]);
  expect(fieldsToSend(values, en).lessons).toEqual([
    { id: 'a', title: 'A', materials: [] },
    {
      id: 'b',
      title: 'Lesson',
      videoUrl: 'b.mp4',
      videoPublicId: 'b',
      posterUrl: 'poster',
      durationSec: 90,
      materials: [HANDOUT],
    },
  ]);
});

test.each([
  ['b', -1, 'ba'],
  ['a', -1, 'ab'],
  ['b', 1, 'ab'],
  ['gone', 1, 'ab'],
] as const)('moving lesson %s by %i gives %s', (id, step, order) => {
  const ids = moved(draftOf(COURSE).lessons, id, step).map((lesson) => lesson.id);
  expect(ids.join('')).toBe(order);
});
