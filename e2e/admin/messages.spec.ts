import { pushFunctions } from '../../dev-backend/functions/push';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole, rowButton } from '../support/console';
import { expect, test } from '../support/test';

const CAMPAIGNS = '/admin/campaigns';
const WEEKEND = 'Дахивраа мөнгө болгоорой';
const UPSERT = 'adminUpsertPushCampaign';
const BROADCAST = 'adminBroadcastNotification';

const formSave = (app: App) => app.role('form').getByRole('button', { name: 'Save' });

test.describe('on a phone in another zone', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a weekly campaign shows its next send in Ulaanbaatar time', async ({ app, backend }) => {
    await openConsole(app, CAMPAIGNS);
    await app.press('Add notification');
    await formSave(app).click();
    await expect(app.text('Fill in both the title and the text.')).toBeInViewport();

    // Far enough ahead to be the same on every day that this runs, and within the 400 days.
    const start = new Date(Date.now() + 30 * 86_400_000);
    start.setUTCDate(start.getUTCDate() - start.getUTCDay());
    const day = (after: number) =>
      new Date(start.getTime() + after * 86_400_000).toISOString().slice(0, 10);

    await app.fill({ Title: ' Лхагва ', Text: 'Цаасаа тушаагаарай', Date: day(0) });
    await app.press('Organization');
    await app.press('Every week');
    await app.sees('Choose at least one day of the week.');
    await app.press('Ба');
    await app.press('Лх');
    await app.press('Send hour: 10');
    await app.answer('01');
    await app.sees(`Лх, Ба · 01:00 (${day(0)}-с) — next send ${day(3)} 01:00`);
    await formSave(app).click();

    await app.sees('Added', `Next send: ${day(3)} 01:00 · Last: Not submitted · Total 0 times`);
    await app.sees('Active scheduled notifications: 2');
    expect(await backend.received(UPSERT)).toEqual({
      title: 'Лхагва',
      body: 'Цаасаа тушаагаарай',
      audience: 'org',
      active: true,
      schedule: { hour: 1, minute: 0, repeat: 'weekly', weekdays: [5, 3], startDate: day(0) },
    });
  });
});

test('a campaign is tested, switched off and deleted while its form is open', async ({
  app,
  backend,
}) => {
  const feedOf = (uid: string) => backend.list(`users/${uid}/notifications`).length;
  const before = feedOf(ACCOUNTS.household.uid);
  await openConsole(app, CAMPAIGNS);

  await rowButton(app, WEEKEND, 'Send a test').click();
  await app.sees(/^Your account has no device/);
  backend.call('admin', pushFunctions.registerPushToken, { token: 't', platform: 'android' });
  await rowButton(app, WEEKEND, 'Send a test').click();
  await app.sees('Sent to your 1 device');
  expect(feedOf(ACCOUNTS.household.uid)).toBe(before);

  await rowButton(app, 'Оффисын', 'Turn on').click();
  await expect(app.role('checkbox', 'Active')).not.toBeChecked();
  await app.sees(/^Нэг удаа · .* · 10:00 — next send/);

  await rowButton(app, WEEKEND, 'Edit').click();
  await rowButton(app, WEEKEND, 'Turn off').click();
  expect(await backend.received(UPSERT)).not.toHaveProperty('schedule');
  await expect(app.role('checkbox', 'Active')).not.toBeChecked();
  await formSave(app).click();
  expect(await backend.received(UPSERT, 2)).toMatchObject({
    campaignId: 'weekend',
    active: false,
    schedule: { hour: 11, minute: 30, weekdays: [6, 0] },
  });
  await expect(app.role('form')).toHaveCount(0);

  await rowButton(app, WEEKEND, 'Edit').click();
  await rowButton(app, WEEKEND, 'Delete').click();
  await app.answer('Delete', 'Delete this notification?');
  await app.sees('Deleted');
  await expect(app.role('form')).toHaveCount(0);
});

test('the daily cap is neither shown nor saved before it is known', async ({ app, backend }) => {
  const OFF = /^Currently off/;
  const release = backend.holdRead('config/platform');
  await openConsole(app, CAMPAIGNS);
  await app.sees(WEEKEND);
  await app.doesNotSee(OFF, 'Save');
  release();

  await expect(app.field('Daily maximum')).toHaveValue('2');
  await app.fill({ 'Daily maximum': '7' });
  await app.press('Save');
  await app.doesNotSee('Not saved');
  await app.fill({ 'Daily maximum': '' });
  await app.sees('Not saved');
  await app.press('Save');
  await app.sees('Scheduled notifications turned off', OFF);
  expect(backend.callsTo('adminUpdateSettings')).toEqual([{ promoPushesPerDay: 0 }]);

  backend.failRead('config/platform');
  backend.failRead('pushCampaigns');
  await app.doesNotSee(OFF, 'Save', WEEKEND, /^No notifications yet/);
});

test('a broadcast to one account reaches that feed alone', async ({ app, otherApp, backend }) => {
  const { household, household2 } = ACCOUNTS;
  const othersFeed = () => backend.list(`users/${household2.uid}/notifications`);
  const before = othersFeed();
  await otherApp.signIn('household', '/profile/notifications');
  await openConsole(app, `/admin/notifications?uid=${household.uid}`);
  await expect(app.role('radio', 'Specific users (UID)')).toBeChecked();

  await app.press('Send notification');
  await expect(app.text('Please enter a title or body.')).toBeInViewport();
  await app.fill({ Title: ' Дансаа шалгана уу ' });
  await app.press('Warning');
  const release = backend.holdCall(BROADCAST);
  await app.button('Send notification').dblclick();
  await app.sees('Sending…');
  release();

  await app.sees('1 user notified · 0 devices', '1 users were successfully notified.');
  await otherApp.sees('Дансаа шалгана уу');
  expect(othersFeed()).toEqual(before);
  expect(await backend.received(BROADCAST)).toEqual({
    audience: { uids: [household.uid] },
    type: 'admin_broadcast',
    payload: { category: 'warning', title: 'Дансаа шалгана уу' },
  });
  await expect(app.field('Title')).toHaveValue('');
  await expect(app.role('listitem').first()).toContainText('Specific users · 1 user · Warning');
});

test("a campaign's error is seen when it is repeated, and when its form has gone", async ({
  app,
  backend,
}) => {
  await openConsole(app, CAMPAIGNS);
  await app.press('Add notification');
  await formSave(app).click();
  const error = app.text('Fill in both the title and the text.');
  await expect(error).toBeInViewport();
  await formSave(app).evaluate((button) => button.scrollIntoView());
  await expect(error).not.toBeInViewport();
  await formSave(app).click();
  await expect(error).toBeInViewport();

  await app.fill({ Title: 'Лхагва', Text: 'Цаасаа тушаагаарай' });
  backend.failCall(UPSERT, 'Not now.');
  await formSave(app).click();
  await app.sees('Not now.');
});

test('a campaign or broadcast without an answer is told as such', async ({ app, backend }) => {
  await openConsole(app, CAMPAIGNS);
  await app.press('Add notification');
  await app.fill({ Title: 'Лхагва', Text: 'Цаасаа тушаагаарай' });
  backend.loseAnswer(UPSERT);
  await formSave(app).click();
  await app.sees(/^No answer came/, 'Лхагва');
  await expect(app.role('form')).toHaveCount(0);

  await app.restart('/admin/notifications');
  backend.loseAnswer(BROADCAST);
  await app.fill({ Title: 'Хоёр дахь' });
  await app.press('Send notification');
  await app.sees(/^No answer came/);
  await expect(app.field('Title')).toHaveValue('Хоёр дахь');

  // It may have reached everybody, so it goes out again only on a second word.
  await app.press('Send notification');
  await app.answer('Cancel', 'Send notification');
  expect(backend.callsTo(BROADCAST)).toHaveLength(1);
  await app.press('Send notification');
  await app.answer('Yes', 'Send notification');
  await backend.received(BROADCAST, 2);
});
