/*
 * Tests a household's bank accounts: adding, choosing the primary one, removing, and what the
 * screen does while a write is slow, refused or cut off. The household starts with two accounts,
 * of which 5012345678 is primary. Most checks come in pairs, one of the screen and one of the
 * records, because the screen may show a change before the backend has taken it. Holding back or
 * failing the writes opens the gap between the two.
 */
import { bankAccountsOf } from '../dev-backend/functions/wallet';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { expect, test } from './support/test';

const { uid } = ACCOUNTS.household;
const PATH = `users/${uid}/bankAccounts`;
const NUMBER = 'Дансны дугаар';
const HOLDER = 'Данс эзэмшигчийн нэр';

/**
 * Returns a list, not one number, so that two primaries or none would show up as a failure.
 */
const primaries = () =>
  bankAccountsOf(uid)
    .where({ isPrimary: true })
    .map(({ accountNumber }) => accountNumber);

test('exactly one account stays primary through adding, choosing and removing', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/profile/banks');
  await app.sees('Үндсэн');
  await app.press('Банкны данс нэмэх');
  await app.press('Нэмэх');
  await app.sees('Дансны дугаар 4–30 оронтой тоо байх ёстой.');

  await app.press('Банк: Хаан банк');
  await app.press('Богд банк');
  await app.field(NUMBER).fill('77 0012 9900');
  // The text goes in as one insertion at the cursor, lower case and spaced, and must be stored as
  // 'MN120005001234567890'.
  await app.field('IBAN (заавал биш)').focus();
  await app.page.keyboard.insertText('mn12 0005 0012 3456 7890');
  await app.field(HOLDER).fill(' Б. Сараа ');
  // Closing the form keeps the draft: it is reopened and sent without typing anything again.
  await app.press('Болих');
  await app.press('Банкны данс нэмэх');
  await app.press('Нэмэх');

  await app.sees('Данс нэмэгдлээ', '•••• 9900 · Б. Сараа');
  expect(backend.list(PATH, { bankName: 'bogd' })).toMatchObject([
    {
      accountNumber: '7700129900',
      accountHolderName: 'Б. Сараа',
      ibanNumber: 'MN120005001234567890',
    },
  ]);
  // A new account does not take over as primary while there is one.
  expect(primaries()).toEqual(['5012345678']);

  await app.press('Үндсэн данс болгох: Богд банк 9900');
  await app.sees('Үндсэн данс тохирлоо');
  expect(primaries()).toEqual(['7700129900']);

  await app.press('Устгах: Богд банк 9900');
  // Removing the primary account passes the role on to a remaining one. Polled, because nothing on
  // the screen is awaited first.
  await expect.poll(primaries).toEqual(['5012345678']);
  await app.press('Устгах: Хаан банк 5678');
  await expect.poll(primaries).toEqual(['1105123456']);
  await app.press('Устгах: Голомт банк 3456');
  await app.sees('Банкны данс алга');

  await app.press('Банкны данс нэмэх');
  // Unlike a cancelled draft, a saved one is cleared, and the bank is back at its first choice.
  await expect(app.field(NUMBER)).toHaveValue('');
  await expect(app.button('Банк: Хаан банк')).toBeVisible();
});

test('no account is added while the list is unknown', async ({ app, backend }) => {
  // With the list unreadable, the app cannot tell whether the new account should be primary, so
  // nothing may be written: the two seeded accounts stay two.
  backend.failRead(PATH);
  await app.signIn('household', '/profile/banks');
  await app.sees('Данс ачааллахад алдаа гарлаа.');

  await app.press('Банкны данс нэмэх');
  await app.field(NUMBER).fill('7700129900');
  await app.field(HOLDER).fill('Б. Сараа');
  await app.press('Нэмэх');

  await app.sees('Данс нэмэхэд алдаа гарлаа. Дахин оролдоно уу.', 'Данс нэмэхэд алдаа гарлаа');
  await expect(app.field(NUMBER)).toHaveValue('7700129900');
  expect(backend.list(PATH)).toHaveLength(2);
});

test('an account added offline waits for the connection, and the user need not', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/profile/banks');
  await app.press('Банкны данс нэмэх');
  await app.fill({ [NUMBER]: '7700129900', [HOLDER]: 'Б. Сараа' });
  // Cut only after the form is filled, so that the save itself is what meets the missing
  // connection.
  const reconnect = backend.cutConnection();
  await app.press('Нэмэх');
  await app.press('Болих');
  await app.sees('Хадгалж байна…');

  reconnect();
  await app.sees('Данс нэмэгдлээ', '•••• 9900 · Б. Сараа');
});

test('an account that is being saved takes no correction, which would be lost', async ({
  app,
  backend,
}) => {
  // Firestore sends its writes over this channel. Holding it keeps the save unfinished for as long
  // as the test needs.
  const letGo = backend.holdRequest('/Write/channel');
  await app.signIn('household', '/profile/banks');
  await app.press('Банкны данс нэмэх');
  await app.fill({ [NUMBER]: '7700129900', [HOLDER]: 'Б. Сараа' });
  await app.press('Нэмэх');
  await expect(app.field(NUMBER)).toBeDisabled();
  await app.press('Болих');
  await app.press('Банкны данс нэмэх');
  // Reopening the form must not unlock it. The form is emptied when the save ends, and anything
  // typed meanwhile would go with it.
  await expect(app.field(NUMBER)).toBeDisabled();

  letGo();
  await app.sees('•••• 9900 · Б. Сараа');
  await expect(app.field(NUMBER)).toBeEnabled();
  await expect(app.field(NUMBER)).toHaveValue('');
});

test('nothing is paid out while the account that is to get it is being replaced', async ({
  app,
  backend,
}) => {
  const letGo = backend.holdRequest('/Write/channel');
  await app.signIn('household', '/profile/banks');
  // The change of primary account is now under way but not stored. The steps below move to the
  // wallet without a reload, so the app must remember this across pages.
  await app.press('Үндсэн данс болгох: Голомт банк 3456');
  await app.press('Буцах');
  await app.press('Нүүр');
  await app.press(/^Хэтэвч/);
  await expect(app.button('Татах')).toBeDisabled();

  letGo();
  // The click waits until the button is enabled, which happens once the write is through.
  await app.press('Татах');
  await backend.received('requestPayout');
  expect(primaries()).toEqual(['1105123456']);
});

test('a refused change is reported and undone on the screen', async ({ app, backend }) => {
  backend.failWrite(PATH);
  await app.signIn('household', '/profile/banks');

  await app.press('Устгах: Хаан банк 5678');
  await app.sees('Данс устгахад алдаа гарлаа');
  // The list must match row for row, so this checks that the removed account is back in its place
  // and still primary.
  await expect(app.page.getByTestId('bank-account')).toHaveText([/Хаан банк.*Үндсэн/, /Голомт/]);
  expect(primaries()).toEqual(['5012345678']);
});

test('a second tap does not remove the account that slid under the finger', async ({
  app,
  backend,
}) => {
  const [first] = backend.list(PATH);
  // A third account, copied from the first but without its id, and not primary so that there is
  // still just one.
  backend.put(`${PATH}/spare`, {
    ...first,
    id: undefined,
    accountNumber: '5000',
    isPrimary: false,
  });
  const before = backend.list(PATH).length;
  const crosses = app.button(/устгах/i);
  await app.page.clock.install();
  await app.signIn('household', '/profile/banks');
  await expect(crosses).toHaveCount(before);
  // Jumps to a moment that surely lies ahead and stops there. From now on the page's time moves
  // only when the test moves it.
  await app.page.clock.pauseAt(Date.now() + 60_000);

  await crosses.first().click();
  // The clock moves in steps, so that a slow machine does not use up the half second.
  await expect(async () => {
    // Ten milliseconds a try, until the row is gone and the next one's button has taken its place
    // and looks ready.
    await app.page.clock.runFor(10);
    expect(await crosses.count()).toBe(before - 1);
    expect(await crosses.first().isEnabled()).toBe(true);
  }).toPass({ intervals: [100] });
  // `force` skips Playwright's own waiting, so the second tap lands at once, as a finger's would.
  await crosses.first().click({ force: true });
  await app.page.clock.resume();

  // A trial click waits until the button could be clicked but does not click it. By then an
  // accepted second tap would have shown: of three accounts, two must remain.
  await crosses.first().click({ trial: true });
  await expect(crosses).toHaveCount(before - 1);
  expect(backend.list(PATH)).toHaveLength(before - 1);
});
