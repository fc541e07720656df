import { OFFLINE, openConsole, rowButton } from '../support/console';
import { expect, test } from '../support/test';

const PAGE = '/admin/devices';
const STARTER = 'Add a starter tree';
const WATCH = 'Ухаалаг цаг';

test('a priced node is added, moved and deactivated, and the guide follows', async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('household', '/devices');
  await openConsole(app, PAGE);

  await app.press('Add a top-level category');
  await expect(app.role('heading', 'New category')).toBeInViewport();
  await app.fill({ Name: ` ${WATCH} `, '2000': '3000' });
  await app.press('Save');
  await app.sees('Fill in both prices, or leave both empty.');
  await app.fill({ '50000': '9,000' });
  await app.pickPhoto(app.button('Choose image'));
  await app.sees('Image uploaded');
  await app.press('Save');
  await expect(otherApp.button(`${WATCH} — 3,000–9,000₮`)).toBeVisible();
  const created = await backend.received('adminUpsertDeviceNode');
  expect(created).toEqual({
    nodeId: null,
    parentId: null,
    name: WATCH,
    note: null,
    imageUrl: expect.stringContaining('/image/upload/'),
    imagePublicId: expect.stringContaining('devices/'),
    priceMinMnt: 3000,
    priceMaxMnt: 9000,
    order: 0,
  });
  const nodeId = backend.list('deviceCategories', { name: WATCH })[0]?.id;

  await rowButton(app, 'Гар утас', 'Edit').click();
  await app.press(/^Where does it sit/);
  await expect(app.button('Компьютер › Дэлгэц')).toBeVisible();
  await expect(app.role('dialog').getByText(/Гар утас/)).toHaveCount(0);
  await app.answer('Done');

  await rowButton(app, WATCH, 'Edit').click();
  await app.press(/^Where does it sit/);
  await app.answer('Гар утас');
  await app.press('Save');
  await otherApp.doesNotSee(WATCH);
  expect(await backend.received('adminUpsertDeviceNode', 2)).toEqual({
    ...Object(created),
    nodeId,
    parentId: 'phone',
  });
  await otherApp.press(/^Гар утас/);
  await otherApp.sees(WATCH);

  await rowButton(app, 'Гар утас', 'Delete').click();
  await app.answer('Delete');
  await expect(app.role('dialog').getByRole('alert').first()).toContainText('Доторх ангиллуудыг');
  await app.answer('Cancel');

  await app.press(/^Гар утас/);
  await expect(app.button('add inside «Гар утас»')).toBeVisible();
  await rowButton(app, WATCH, 'Edit').click();
  await rowButton(app, WATCH, 'Delete').click();
  await app.answer('Delete');
  await app.sees('Deactivated', 'Inactive');
  await expect(app.role('form')).toHaveCount(0);
  await expect(rowButton(app, WATCH, 'Delete')).toHaveCount(0);
  await otherApp.doesNotSee(WATCH);
});

test('the starter tree is offered only for a tree known to be empty', async ({ app, backend }) => {
  backend.clear('deviceCategories');
  const mend = backend.failRead('deviceCategories');
  await openConsole(app, PAGE);
  await app.sees(/^Failed to load: /);
  await app.doesNotSee(STARTER, /^No categories here/);

  mend();
  await app.restart();
  const release = backend.holdCall('adminSeedDeviceNodes');
  await app.button(STARTER).dblclick();
  await expect(app.button(STARTER)).toBeDisabled();
  release();
  await app.sees('6 categories added', 'Гар утас');
  await app.doesNotSee(STARTER);
  expect(backend.callsTo('adminSeedDeviceNodes')).toEqual([{}]);
});

test('a node is not added twice, edited from its old copy, or saved offline', async ({
  app,
  backend,
}) => {
  const UPSERT = 'adminUpsertDeviceNode';
  const ADD = 'Add a top-level category';
  await openConsole(app, PAGE);
  await app.press(ADD);
  await app.fill({ Name: WATCH });
  const mend = backend.loseAnswer(UPSERT);
  await app.press('Save');
  await app.sees(/^No answer came/, WATCH);
  await expect(app.role('form')).toHaveCount(0);
  mend();

  await app.press(ADD);
  await app.loseConnection();
  await expect(app.button('Save')).toBeDisabled();
  await app.sees(OFFLINE);
});
