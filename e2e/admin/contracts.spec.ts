import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import { openConsole } from '../support/console';
import { expect, test } from '../support/test';

const PAGE = '/admin/contracts';
const TERMS = 'Талууд дахиврыг шударгаар жигнэнэ.';

test('a new agreement text is what the next signer reads', async ({ app, otherApp, backend }) => {
  await openConsole(app, PAGE);
  await expect(app.field('Version')).toHaveValue('2');
  await app.fill({ Content: ` ${TERMS} `, Version: '03' });
  await app.press('Inactive');

  // Neither another audience's template nor an older one disturbs the typed text.
  backend.put('contractTemplates/m', { audience: 'member', version: 4, title: 'M', body: 'M' });
  backend.put('contractTemplates/old', { audience: 'org', version: 1, title: 'O', body: 'O' });
  backend.put('contracts/undated', { userUid: 'someone', userType: 'guest', version: 1 });
  await app.sees('guest · v1 · —');
  await app.press('Save');
  await app.sees('Contract template saved');
  expect(await backend.received('adminUpsertContractTemplate')).toEqual({
    templateId: 'org-draft',
    audience: 'org',
    version: 3,
    title: 'Хамтын ажиллагааны гэрээ',
    body: TERMS,
    active: true,
  });

  await otherApp.signIn('orgUnsigned', '/org/create');
  await otherApp.sees(TERMS);
  await otherApp.role('checkbox', /^Гэрээний нөхцөлтэй танилцаж/).click();
  await otherApp.press('Зөвшөөрч баталгаажуулах');
  const newest = app.role('listitem').first();
  await expect(newest).toContainText(ACCOUNTS.orgUnsigned.uid);
  await expect(newest).toContainText('v3');
  await expect(newest.getByRole('img', { name: 'Signature' })).toBeVisible();

  await app.press('Recyclables buying point');
  await expect(app.field('Version')).toHaveValue('1');
  await app.fill({ Title: 'Гэрээ', Content: TERMS });
  const mend = backend.loseAnswer('adminUpsertContractTemplate');
  await app.press('Save');
  expect(await backend.received('adminUpsertContractTemplate', 2)).not.toHaveProperty('templateId');
  await app.sees(/^No answer came/);
  mend();
  await app.press('Save');
  await backend.received('adminUpsertContractTemplate', 3);
  expect(backend.list('contractTemplates', { audience: 'center' })).toHaveLength(1);
});

test('what is typed after a save outlasts a list that lags', async ({ app, backend }) => {
  const SAVE = 'adminUpsertContractTemplate';
  await openConsole(app, PAGE);
  const release = backend.holdCall(SAVE);
  await app.fill({ Title: 'Гэрээ' });
  await app.press('Save');
  await backend.received(SAVE);
  const catchUp = backend.holdRead('contractTemplates');
  release();
  await app.sees('Contract template saved');
  await app.fill({ Title: 'Гэрээ 2' });
  catchUp();

  // Only what arrives after that change refills the form.
  await app.press('Save');
  expect(await backend.received(SAVE, 2)).toMatchObject({ title: 'Гэрээ 2' });
  backend.patch('contractTemplates/org-draft', { title: 'Гэрээ 3' });
  await expect(app.field('Title')).toHaveValue('Гэрээ 3');
});

test('a colleague’s text takes the place of what has been typed, and is not saved over', async ({
  app,
  backend,
}) => {
  await openConsole(app, PAGE);
  await app.fill({ Content: 'Шинэ нөхцөл' });
  await app.press('Organization');
  await expect(app.field('Content')).toHaveValue('Шинэ нөхцөл');
  backend.patch('contractTemplates/org-draft', { version: 3, body: TERMS });
  await expect(app.field('Version')).toHaveValue('3');
  await expect(app.field('Content')).toHaveValue(TERMS);

  await app.fill({ Content: 'Шинэ нөхцөл' });
  const catchUp = backend.holdRead('contractTemplates');
  await app.press('Save');
  await expect(app.button('Saving…')).toBeVisible();
  backend.patch('contractTemplates/org-draft', { version: 4 });
  catchUp();
  await app.sees(/^The template has changed in the meantime/);
  await expect(app.field('Version')).toHaveValue('4');
  await expect(app.field('Content')).toHaveValue(TERMS);
  expect(backend.callsTo('adminUpsertContractTemplate')).toEqual([]);
});

test('templates that cannot be read are not an empty version 1', async ({ app, backend }) => {
  backend.failRead('contractTemplates');
  await openConsole(app, PAGE);
  await app.sees(/^Failed to load: /);
  await app.doesNotSee('Save', 'Version');
});
