import { draftOf, draftProblem, itemOf, uploadFiles } from './intro-rules';

const CLIP = { uri: '', name: 'clip', type: 'video/mp4' };
const STORED = draftOf({ kind: 'video', url: 'https://a', durationLabel: '0:04', poster: 'old' });

test.each([
  [{ kind: 'image', file: CLIP }, 'Зураг төрөлд зөвхөн зураг файл оруулна уу.'],
  [{ poster: CLIP }, 'Постер нь зураг файл байх ёстой.'],
  [{ url: ' ' }, 'Файл сонгох эсвэл URL оруулна уу.'],
  [{ url: 'youtu.be/a' }, 'URL буруу байна. Бүтэн линк оруулна уу.'],
  [{ url: 'https://a b' }, 'URL буруу байна. Бүтэн линк оруулна уу.'],
  [{ url: ' HTTPS://a ' }, null],
  [{ url: 'no link', file: CLIP }, null],
] as const)('an intro with %j: %s', (change, problem) => {
  expect(draftProblem({ ...STORED, ...change })).toBe(problem);
});

test.each([
  [{}, { kind: 'video', url: 'https://a', durationLabel: '0:04', poster: 'old' }],
  [{ kind: 'image' }, { kind: 'image', url: 'https://a' }],
  [{ file: CLIP }, { kind: 'video', url: 'new', durationLabel: '0:04', poster: 'old' }],
  [
    { file: CLIP, durationLabel: ' ' },
    { kind: 'video', url: 'new', durationLabel: '62:05', poster: 'old' },
  ],
] as const)('an intro with %j is stored as %j', async (change, item) => {
  const upload = jest.fn().mockResolvedValue({ url: 'new', duration: 3724.6 });
  const draft = await uploadFiles({ ...STORED, ...change }, 'intro/org', upload);
  expect(itemOf(draft)).toEqual(item);
});
