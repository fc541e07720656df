import { contractTemplateRecord } from '@/domain/membership/records';

import { draftOf, draftProblem, latestTemplate } from './template-rules';

const template = contractTemplateRecord.read;

test('the latest template is the first of the highest version, active or not', () => {
  const templates = [
    template('a', { audience: 'org', version: 1, active: true }),
    template('b', { audience: 'org', version: 2, active: false }),
    template('c', { audience: 'org', version: 2, active: true }),
    template('d', { audience: 'pupil', version: 9 }),
    template('e', { audience: 'member' }),
  ];
  expect(latestTemplate(templates, 'org')?.templateId).toBe('b');
  expect(latestTemplate(templates, 'center')).toBeUndefined();
  expect(draftOf(latestTemplate(templates, 'member'))).toMatchObject({
    version: '1',
    active: true,
  });
});

test.each([
  [{ title: ' ', body: '' }, 'Гарчиг оруулна уу.'],
  [{ body: '\n' }, 'Агуулга оруулна уу.'],
  [{ version: '' }, 'Хувилбар 1-ээс багагүй бүхэл тоо байх ёстой.'],
  [{ version: '007' }, null],
])('%j is answered with %s', (change, problem) => {
  expect(draftProblem({ title: 'T', body: 'B', version: '1', active: true, ...change })).toBe(
    problem,
  );
});
