/*
 * Checks the development backend through a small probe page instead of the app's own screens. The
 * probe has one input, a button for each action, a status line for the outcome, and a live list of
 * the rows at the path in the address. Tests change data through the probe or through `backend`,
 * then compare the list with what the backend holds. Delays, refusals and lost connections are
 * brought about on purpose, to see that the client meets them as it would with a real server.
 */
import { config } from '../dev-backend/engine/config';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { installProbe } from './probe/install';
import type { App } from './support/app';
import { expect, test } from './support/test';

const OWN_ROWS = `users/${ACCOUNTS.household.uid}/bankAccounts`;
const showing = (path: string) => `/?rows=${path}`;
/**
 * Months count from 0, so these are days in January 2020. The day settles a row's place in the
 * list, and a row added through the probe, dated now, comes last.
 */
const row = (name: string, day: number) => ({ name, createdAt: new Date(2020, 0, day) });

async function perform(app: App, action: string, input = '') {
  await app.field('input').fill(input);
  await app.press(action);
}

const expectOutcome = (app: App, text: string | RegExp) =>
  expect(app.role('status')).toHaveText(text);
const expectRows = (app: App, names: string[]) => expect(app.role('listitem')).toHaveText(names);

test.use({ seed: 'accounts' });
// The probe has to be in place before a page is opened. `otherApp` is not covered and gets its own
// where it is used.
test.beforeEach(({ app }) => installProbe(app));

test('a sign-in takes the right password and survives a reload', async ({ app }) => {
  const { email, uid } = ACCOUNTS.org;
  await app.open();
  await perform(app, 'sign in', `${email} wrong`);
  await expectOutcome(app, /^auth\/invalid-credential/);

  await perform(app, 'sign in', `${email} ${config.password}`);
  await app.sees(uid);
  await app.restart();
  await app.sees(uid);
});

test("one browser's write reaches another's live query", async ({ app, otherApp, backend }) => {
  backend.put(`${OWN_ROWS}/z`, row('Хаан', 1));
  await installProbe(otherApp);
  await app.signIn('household', showing(OWN_ROWS));
  await otherApp.signIn('household', showing(OWN_ROWS));
  await expectRows(otherApp, ['Хаан']);

  await perform(app, 'add', 'Голомт🏦');
  await expectOutcome(app, 'done');
  await expectRows(otherApp, ['Хаан', 'Голомт🏦']);
  // The time of writing must have been stored as a real date.
  expect(backend.list(OWN_ROWS).at(-1)).toMatchObject({ createdAt: expect.any(Date) });

  await perform(otherApp, 'count');
  await expectOutcome(otherApp, '2');
  // One open query for each browser. Closing a page must end its own and leave the other.
  expect(backend.openListens(OWN_ROWS)).toBe(2);
  await otherApp.page.close();
  await expect.poll(() => backend.openListens(OWN_ROWS)).toBe(1);
});

test('a live query also works by long polling, where streams are held up', async ({
  app,
  backend,
  page,
}) => {
  // The handler neither answers nor passes on the request, so matching ones hang instead of
  // failing. The client has to notice the silence by itself.
  await page.route(/\/Listen\/channel.*CI=0/, () => {});
  backend.put(`${OWN_ROWS}/a`, row('Хаан', 1));
  await app.signIn('household', showing(OWN_ROWS));
  await expectRows(app, ['Хаан']);

  backend.put(`${OWN_ROWS}/b`, row('Голомт', 2));
  await expectRows(app, ['Хаан', 'Голомт']);
});

test("another account's records can be neither read nor written", async ({ app, backend }) => {
  await app.signIn('household2', showing(OWN_ROWS));
  await expect(app.role('alert')).toHaveText('permission-denied');

  await perform(app, 'add', 'Хаан Голомт');
  await expectOutcome(app, /^permission-denied/);
  // Asked of the backend directly, since this account cannot read the rows to see whether the
  // write got in.
  expect(backend.list(OWN_ROWS)).toEqual([]);
});

test("a refused call shows the server's words and nothing else", async ({ app }) => {
  await app.open();
  await perform(app, 'call', 'getR2DownloadUrl {"key":"kyc/1.png"}');
  await expectOutcome(app, 'functions/unauthenticated: Нэвтэрч орно уу.');
});

test('a call whose answer is lost has still run, once', async ({ app, backend }) => {
  const { email } = ACCOUNTS.household;
  backend.loseAnswer('requestEmailOtp');
  await app.signIn('household');
  await app.sees(ACCOUNTS.household.uid);
  await perform(app, 'call', 'requestEmailOtp {"purpose":"login"}');
  await expectOutcome(app, /Серверээс хариу ирсэнгүй/);
  // One mail means that the call ran although its answer was lost, and that the client did not
  // repeat it.
  expect(backend.mailTo(email)).toHaveLength(1);
});

test('a read can be held back, let go and made to fail', async ({ app, backend }) => {
  backend.put(`${OWN_ROWS}/a`, row('Хаан', 1));
  const letGo = backend.holdRead(OWN_ROWS);
  await app.signIn('household', showing(OWN_ROWS));
  // The query must have reached the backend first. Otherwise the empty list would only show that
  // nothing had been asked yet.
  await expect.poll(() => backend.openListens(OWN_ROWS)).toBe(1);
  await expectRows(app, []);

  letGo();
  await expectRows(app, ['Хаан']);
  // This time the query is already running and has delivered rows; it must still report the
  // failure.
  backend.failRead(OWN_ROWS, 'resource-exhausted');
  await expect(app.role('alert')).toHaveText('resource-exhausted');
});

test('an empty list that is opened again waits for the server, and fails only without it', async ({
  app,
  backend,
}) => {
  await app.signIn('household', showing(OWN_ROWS));
  await app.sees('no rows');
  // Closes the query, so that the next toggle opens a new one.
  await app.press('toggle');
  await expect.poll(() => backend.openListens(OWN_ROWS)).toBe(0);

  const letGo = backend.holdRead(OWN_ROWS);
  await app.press('toggle');
  await expect.poll(() => backend.openListens(OWN_ROWS)).toBe(1);
  // A single look, without waiting: the list must not fail the moment it opens.
  expect(await app.role('alert').count()).toBe(0);

  // With the answer still held back the error does come in the end, and the late answer then
  // replaces it.
  await expect(app.role('alert')).toBeAttached();
  letGo();
  await app.sees('no rows');
});

test('after a cut, a live query catches up with no lost or doubled row', async ({
  app,
  backend,
}) => {
  backend.put(`${OWN_ROWS}/kept`, row('kept', 1));
  backend.put(`${OWN_ROWS}/renamed`, row('before', 2));
  backend.put(`${OWN_ROWS}/removed`, row('removed', 3));
  await app.signIn('household', showing(OWN_ROWS));
  await expectRows(app, ['kept', 'before', 'removed']);

  // While the browser is cut off, the backend renames one row, removes one and adds one. The
  // browser adds a fourth change of its own.
  const restore = await app.loseConnection();
  backend.patch(`${OWN_ROWS}/renamed`, { name: 'after' });
  backend.remove(`${OWN_ROWS}/removed`);
  backend.put(`${OWN_ROWS}/added`, row('added', 4));
  await perform(app, 'add', 'queued');
  // Only the browser's own row shows for now; the changes on the server are still unknown to it.
  await expectRows(app, ['kept', 'before', 'removed', 'queued']);

  restore();
  await expectOutcome(app, 'done');
  await expectRows(app, ['kept', 'after', 'added', 'queued']);
  // Three rows, less one removed, plus 'added' and 'queued', make four. A write sent twice would
  // make five.
  expect(backend.list(OWN_ROWS)).toHaveLength(4);
});
