import type { Route } from '@playwright/test';

import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole } from '../support/console';
import { expect, test } from '../support/test';

const LIST = 'adminListOtpDeliveries';
const LOOKUP = 'Showing the log for this address only:';

const searchField = (app: App) => app.field(/^Search by email/);

async function searchFor(app: App, text: string) {
  await searchField(app).fill(text);
  await searchField(app).press('Enter');
}

test("staff find a visitor's reset code request by its address, and copy it", async ({
  app,
  otherApp: visitor,
  backend,
}) => {
  const { email } = ACCOUNTS.household2;
  await visitor.open('/forgot-password', { language: 'en' });
  await visitor.fill({ Email: email });
  await visitor.press('Send code');
  const code = await backend.codeSentTo(email);

  const cards = app.role('listitem');
  await openConsole(app, '/admin/otp');
  await app.sees(/^1 \/ 7 — codes were not sent/);
  expect(await backend.received(LIST)).toEqual({ limit: 150 });
  await app.press('Failed 1');
  await expect(cards).toContainText(['550 5.1.1']);
  await app.press('All 7');

  await searchField(app).fill(email.toUpperCase());
  await app.sees(/^That is a full email address/);
  await searchField(app).press('Enter');
  await app.sees(LOOKUP, 'All 1');
  await expect(cards).toContainText([`${email}SentReset password`]);
  await expect(cards).not.toContainText(code);

  await app.press('Refresh');
  expect(await backend.received(LIST, 3)).toEqual({ limit: 150, email });
  await app.press('Copy what is shown');
  await app.sees('Copied');
  const copied = await app.clipboard();
  expect(copied.split('\t')).toEqual([
    expect.stringMatching(/^[\d.]{10} \d\d:\d\d$/),
    email,
    'reset',
    'ok',
  ]);

  await app.press('Show all');
  await app.sees('All 7');
  await expect(searchField(app)).toHaveValue('');
});

test('only the latest load counts, and a failed one never reads as an empty log', async ({
  app,
  backend,
}) => {
  const { email } = ACCOUNTS.household;
  const mend = backend.failCall(LIST, '');
  await openConsole(app, '/admin/otp');
  await app.sees('Ачаалахад алдаа гарлаа.', 'All …');
  await app.doesNotSee(/^No records yet/);
  mend();

  // The lookup's call is not held, so it overtakes this one.
  let slow: Route | undefined;
  await app.page.route(`**/${LIST}`, (route) => void (slow = route), { times: 1 });
  await app.press('Refresh');
  await expect.poll(() => slow).toBeDefined();
  await searchFor(app, email);
  await app.sees(LOOKUP, 'All 2');
  const overtaken = app.page.waitForEvent('requestfinished', (request) =>
    request.url().endsWith(LIST),
  );
  await slow?.continue();
  await overtaken;

  backend.failCall(LIST, 'Түр хүлээнэ үү.');
  await app.press('Show all');
  await app.sees('Түр хүлээнэ үү.', LOOKUP, 'All 2');
  await expect(app.role('listitem')).toHaveCount(2);
});
