import { courseFunctions } from '../../dev-backend/functions/courses';
import type { App } from '../support/app';
import { openConsole, rowButton } from '../support/console';
import { expect, test } from '../support/test';
import { pickClip, pickPhotos, seesUpload } from '../support/uploads';

const PAGE = '/admin/courses';
const SORTING = 'Гэртээ дахивар ангилах нь';
const COMPOST = 'бордоо хийх';
const SIGN = 'getCloudinaryUploadSignature';
const UNREAD = /^Could not load the lesson videos/;

const lesson = (app: App, number: number) => app.role('group', `Lesson ${number}`);
const titleOf = (app: App, number: number) => lesson(app, number).getByPlaceholder('Lesson title');
const expand = (app: App, number: number) => lesson(app, number).getByText('▸').click();

test('a course with a cover and a video lesson is saved, reordered, played and deleted', async ({
  app,
  otherApp,
  backend,
}) => {
  await openConsole(app, PAGE);
  await app.press('Add');
  await app.press('Save');
  await app.sees('Please enter a title.');
  await app.press('Event');
  await app.fill({ Title: ' Шил ', 'Seats (optional)': '2x0' });
  await app.pickPhoto(app.button('Choose image'));
  await pickPhotos(app.button('Add image'), 3);
  await expect(app.button('Delete 3')).toBeVisible();
  await app.press('Delete 2');

  // What is typed and added during an upload survives it.
  await app.press('Add a lesson');
  const release = backend.holdCall(SIGN);
  await pickClip(app.button('Choose video'));
  await expect(app.button('Uploading…')).toBeDisabled();
  await expect(app.button('Add image')).toBeDisabled();
  await titleOf(app, 1).fill('Угаах');
  await app.press('Add a lesson');
  release();
  await expect(lesson(app, 1)).toContainText('has a video');
  await app.press('Save');

  await app.sees('Course saved', 'Event · Free · Registration: 0/20');
  const courseId = backend.list('courses', { title: 'Шил' })[0]?.id ?? '';
  const within = (folder: string) => expect.stringContaining(`courses/${courseId}/${folder}`);
  const id = expect.stringMatching(/^l[0-9a-z]{9,}$/);
  const video = { videoUrl: within('lessons/'), videoPublicId: within('lessons/'), durationSec: 4 };
  const lessons = [
    { id, title: 'Угаах', materials: [], ...video },
    { id, title: 'Lesson', materials: [] },
  ];
  const fields = {
    courseId,
    category: 'event',
    title: 'Шил',
    priceMnt: 0,
    capacity: 20,
    published: true,
    imageUrls: [within('gallery/'), within('gallery/')],
    imagePublicIds: [within('gallery/'), within('gallery/')],
  };
  expect(await backend.received('adminUpsertCourse')).toEqual({
    ...fields,
    lessons,
    coverUrl: within(''),
    coverPublicId: within(''),
  });
  expect(JSON.stringify(backend.get(`courses/${courseId}`))).not.toContain('/lessons/');

  await rowButton(app, '0/20', 'Edit').click();
  await app.sees('The current image will be kept.', /^has a video/);
  await expand(app, 2);
  await expect(app.button('Down')).toBeDisabled();
  await app.press('Up');
  await app.press('Save');
  expect(await backend.received('adminUpsertCourse', 2)).toEqual({
    ...fields,
    lessons: [lessons[1], lessons[0]],
  });

  backend.call('household', courseFunctions.bookCourse, { courseId, returnUrl: '' });
  backend.call('household', courseFunctions.postCourseComment, { courseId, text: 'Гоё' });
  await otherApp.signIn('household', `/courses/${courseId}`);
  await otherApp.sees('1. Lesson', '2. Угаах');
  await seesUpload(otherApp, courseId);
  const player = otherApp.page.getByTitle('Угаах');
  await player.evaluate((element: HTMLVideoElement) => element.play());
  await expect
    .poll(() => player.evaluate((element: HTMLVideoElement) => element.currentTime))
    .toBeGreaterThan(0.2);

  // The open form follows its row: hidden with it, and closed with it.
  await rowButton(app, '1/20', 'Edit').click();
  await rowButton(app, '1/20', 'Published').click();
  await expect(app.role('form').getByRole('button', { name: 'Hidden' })).toBeVisible();
  expect(await backend.received('adminUpsertCourse', 3)).toEqual({
    courseId,
    category: 'event',
    title: 'Шил',
    priceMnt: 0,
    published: false,
  });
  await rowButton(app, '1/20', 'Delete').click();
  await app.answer('Delete', 'Delete course?');
  await app.sees('Course deleted');
  await expect(app.role('form')).toHaveCount(0);
  expect(backend.list(`courses/${courseId}/comments`)).toEqual([]);
  expect(backend.list(`courses/${courseId}/content`)).toEqual([]);
});

test("only the server's answer for this course lets its lessons be saved", async ({
  app,
  backend,
}) => {
  const stored = backend.list('courses/home-sorting/content');
  await openConsole(app, PAGE);

  const release = backend.holdRead('courses/compost/content');
  const mend = backend.failRead('courses/home-sorting/content');
  await rowButton(app, COMPOST, 'Edit').click();
  await app.sees(UNREAD);
  await rowButton(app, SORTING, 'Edit').click();
  await app.sees('Lessons: 2');
  release();
  await app.press('Save');
  await app.sees('Course saved. The lessons were left untouched.');
  expect(await backend.received('adminUpsertCourse')).not.toHaveProperty('lessons');
  expect(backend.list('courses/home-sorting/content')).toEqual(stored);

  await rowButton(app, SORTING, 'Edit').click();
  await app.sees(UNREAD);
  const reconnect = await app.loseConnection();
  await app.press('Load again');
  await app.press('Save');
  await expect(app.role('form').getByRole('alert')).toHaveCount(2);
  await app.sees(UNREAD);
  mend();
  reconnect();

  await expect(async () => {
    await app.button('Load again').click({ timeout: 1000 });
    await expect(app.text('has a video · 1 material')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expand(app, 1);
  await app.fill({ 'File name': 'Хуудас' });
  await app.press('Remove the video');
  await app.press('Save');
  await expect
    .poll(() => backend.list('courses/home-sorting/content'))
    .toEqual([
      { id: 'lesson-1', materials: [expect.objectContaining({ id: 'sheet', name: 'Хуудас' })] },
      stored[1],
    ]);
});

test('a new title for a lesson leaves the files and lessons that were added meanwhile', async ({
  app,
  backend,
}) => {
  const course = 'courses/home-sorting';
  await openConsole(app, PAGE);
  await rowButton(app, SORTING, 'Edit').click();
  await app.sees(/^has a video · 1 material/);
  await titleOf(app, 1).fill('Угаах');

  const materials = [{ id: 'new', name: 'Хуудас', url: 'https://media.example/new.pdf' }];
  const third = { id: 'third', title: 'Гурав дахь' };
  const videoUrl = 'https://media.example/3.mp4';
  backend.patch(`${course}/content/lesson-2`, { materials });
  backend.put(`${course}/content/third`, { videoUrl });
  const { lessons } = Object(backend.get(course));
  backend.patch(course, { lessons: [...lessons, { ...third, order: 2 }] });

  await app.press('Save');
  expect(await backend.received('adminUpsertCourse')).toMatchObject({
    lessons: [{ title: 'Угаах' }, { materials }, { ...third, videoUrl }],
  });
});

test('an upload reaches only its own lesson, and its failure says why', async ({
  app,
  backend,
}) => {
  await openConsole(app, PAGE);
  await app.press('Add');
  await app.press('Add a lesson');
  const failure = app.role('form').getByRole('alert');

  const mend = backend.failCall(SIGN, '');
  await pickClip(app.button('Choose video'));
  await expect(failure).toHaveText('Error uploading video.');
  await expect(app.text('Error uploading video.')).toHaveCount(1);
  await pickPhotos(app.button('Add image'), 2);
  await expect(failure).toHaveText('Error uploading image.');
  expect(backend.callsTo(SIGN)).toHaveLength(2);
  mend();

  const release = backend.holdCall(SIGN);
  await titleOf(app, 1).fill('Угаах');
  await pickClip(app.button('Choose video'));
  await expect(app.text('Uploading… 0%').first()).toBeInViewport();
  await lesson(app, 1).getByRole('button', { name: 'Cancel' }).click();
  await expect(app.button('Save')).toBeEnabled();
  await expect(titleOf(app, 1)).toHaveValue('Угаах');

  await pickClip(app.button('Choose video'));
  await app.sees('Uploading… 0%');
  await app.press('Delete lesson');
  release();
  await expect(app.button('Save')).toBeEnabled();
  await app.sees('No lessons added yet');
});
