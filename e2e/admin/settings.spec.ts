import { settlementFunctions } from '../../dev-backend/functions/settlement/settlements';
import { settlementsOf } from '../../dev-backend/functions/settlement/store';
import { settingsFunctions } from '../../dev-backend/functions/staff/settings';
import { seededSettlementId } from '../../dev-backend/seed/orders/ids';
import type { App } from '../support/app';
import { OFFLINE, openConsole } from '../support/console';
import { mapOf } from '../support/map';
import { expect, test } from '../support/test';

const PAGE = '/admin/settings';
const SAVE = 'adminUpdateSettings';
const RESTORE = 'adminRestoreSettingsVersion';
const NOTHING_TO_SAVE = 'Changes take effect once you save.';
const UNSAVED = 'You have unsaved changes.';

async function openSections(app: App, ...titles: string[]) {
  for (const title of titles) await app.role('group', title).getByRole('button').first().click();
}

const versions = (app: App) => app.role('listitem');

test("a new commission changes the next settlement's credit, and a points share the booking panel", async ({
  app,
  otherApp: member,
  backend,
}) => {
  backend.patch('wallets/household2', { pointsBalance: 50_000 });
  await member.signIn('household2', '/courses/compost');
  await member.role('radio', 'Оноогоор төлөх').click();
  await member.sees(/^45,000 оноо ашиглана/);

  await openConsole(app, PAGE);
  await app.sees(NOTHING_TO_SAVE);
  await expect(app.button('Save')).toBeDisabled();
  await openSections(app, 'Commission', 'Plan prices', 'Reward points');
  await expect(app.role('group', 'Platform commission')).toContainText(/\(default\)Current:4%/);
  await expect(app.role('switch', 'Test plan enabled (₮100)')).not.toBeChecked();

  await app.fill({ 'Platform commission': '21', 'Max discount': '10' });
  await app.sees('Enter a number between 0 and 20.', 'Some values are invalid.');
  await expect(app.button('Save')).toBeDisabled();
  await app.fill({ 'Platform commission': '7', '1 month': '25000' });
  await app.role('switch', 'Test plan enabled (₮100)').click();
  await app.press('12 months');
  await app.sees(UNSAVED);
  await app.button('Save').dblclick();

  await app.sees('Settings saved', NOTHING_TO_SAVE, '7%', '8%', '₮ 25,000');
  expect(backend.callsTo(SAVE)).toEqual([
    {
      platformFeeRate: 0.07,
      planPrices: { '1m': 25_000 },
      testPlanEnabled: true,
      recommendedSubscriptionPlan: '12m',
      maxPointsRedemptionPercent: 10,
    },
  ]);
  await member.sees('4,500 оноо ашиглана · үлдсэнийг мөнгөөр 40,500₮.');

  await member.restart('/user/wallet');
  const { chargeId = '', totalMnt } = settlementsOf('dropoff').require(
    seededSettlementId('walkInAwaitingPayment'),
  );
  backend.setTestMode(true);
  backend.call('center', settlementFunctions.devSimulateBylCharge, { chargeId });
  await member.sees(new RegExp(`${Math.round(totalMnt * 0.92).toLocaleString('en-US')}`));
});

test('a commission without an answer is not told as unsaved', async ({ app, backend }) => {
  await openConsole(app, PAGE);
  await openSections(app, 'Commission');
  await app.fill({ 'Platform commission': '7' });
  backend.loseAnswer(SAVE);
  await app.press('Save');
  await app.sees(/^No answer came/, NOTHING_TO_SAVE);
});

test('after a restore the inputs follow, and saving another key leaves the restored values alone', async ({
  app,
  backend,
}) => {
  await openConsole(app, PAGE);
  await openSections(app, 'Shop delivery', 'Contact', 'Settings history');
  const address = app.role('group', 'Pickup point').getByRole('textbox').first();
  const seededAddress = await address.inputValue();
  await expect(app.role('group', 'Pickup point')).not.toContainText('Province / city');

  await app.field('Delivery fee').fill('-1');
  await app.sees('Enter a number 0 or greater.', 'Some values are invalid.');
  await app.fill({ 'Delivery fee': '100.4', Phone: '99112233' });
  await address.fill('Warehouse 2');
  await mapOf(app).markers.click();
  await app.press('Save');
  await app.sees(NOTHING_TO_SAVE, '4 saved versions');
  await expect(app.field('Delivery fee')).toHaveValue('100');
  expect(await backend.received(SAVE)).toEqual({
    shopDeliveryFeeMnt: 100,
    shopPickupAddress: {
      formatted: 'Warehouse 2',
      lat: expect.any(Number),
      lng: expect.any(Number),
    },
    contact: {
      phone: '99112233',
      email: 'info@velmora.test',
      address: seededAddress,
      hours: '09:00–18:00',
    },
  });

  await app.press('▸ 3 changes');
  await expect(versions(app).first()).toContainText(/Saved · .*Current/);
  await app.sees('5000 → 100', 'Холбоо барих · phone');

  await versions(app).nth(2).getByRole('button', { name: 'Restore' }).click();
  const mend = backend.failCall(RESTORE, '');
  await app.answer('Restore');
  await expect(app.role('dialog').getByRole('alert').first()).toHaveText('Failed to restore.');
  mend();
  const letGo = backend.holdCall(RESTORE);
  await app.role('dialog').getByRole('button', { name: 'Restore', exact: true }).dblclick();
  await expect(app.button('Restoring…')).toBeDisabled();
  await app.page.keyboard.press('Escape');
  await expect(app.button('Cancel')).toBeDisabled();
  letGo();

  await app.sees('Settings restored.', '5 saved versions', NOTHING_TO_SAVE);
  expect(backend.callsTo(RESTORE)).toHaveLength(2);
  await expect(app.field('Delivery fee')).toHaveValue('3000');
  await expect(app.field('Phone')).toHaveValue('77001122');
  await expect(address).toHaveValue(seededAddress);

  await app.role('switch', 'Delivery enabled').click();
  await app.press('Save');
  await app.sees('6 saved versions');
  expect(backend.callsTo(SAVE).at(-1)).toEqual({ shopDeliveryEnabled: false });
  expect(backend.get('public/landingStats')).toMatchObject({ shopDeliveryFeeMnt: 3000 });
});

test("a failed, slow or offline save loses no input and undoes no colleague's change", async ({
  app,
  backend,
}) => {
  const answerRead = backend.holdRead('config');
  await openConsole(app, PAGE);
  await app.sees('Platform settings');
  await app.doesNotSee('Commission', 'Save');
  answerRead();

  await openSections(app, 'Contact');
  await app.field('Phone').fill('99112233');
  const contact = { phone: '77001122', email: 'new@velmora.test', address: '', hours: '' };
  backend.call('admin', settingsFunctions.adminUpdateSettings, { contact });
  await expect(app.field('Email')).toHaveValue(contact.email);

  const mend = backend.failCall(SAVE, 'Түр боломжгүй байна.');
  await app.press('Save');
  await app.sees('Түр боломжгүй байна.', UNSAVED);
  mend();

  const letGo = backend.holdCall(SAVE);
  await app.press('Save');
  await expect(app.button('Saving…')).toBeDisabled();
  await expect(app.field('Phone')).toBeDisabled();
  letGo();
  await app.sees('Settings saved');
  expect(backend.callsTo(SAVE).at(-1)).toEqual({ contact: { ...contact, phone: '99112233' } });

  await app.field('Phone').fill('77001122');
  await expect(app.button('Save')).toBeEnabled();
  const reconnect = await app.loseConnection();
  await expect(app.button('Save')).toBeDisabled();
  await app.sees(OFFLINE);
  reconnect();
  await expect(app.button('Save')).toBeEnabled();
  await expect(app.field('Phone')).toHaveValue('77001122');
});

test('the history shows each form of version, and a failed read never passes for an empty one', async ({
  app,
  backend,
}) => {
  backend.clear('platformConfigVersions');
  await openConsole(app, PAGE);
  await openSections(app, 'Settings history');
  await app.sees('Every save copies all the values', /^No versions yet/);

  const at = (day: number) => new Date(Date.UTC(2025, 0, day, 4));
  backend.put('platformConfigVersions/old', { createdAt: at(1), fieldCount: 41 });
  await app.sees('1 saved version', '41 values', 'Current');
  await expect(app.button(/^Restore/)).toHaveCount(0);

  const changes = [{ path: 'pointsRedemptionValueMnt', to: '2' }];
  backend.put('platformConfigVersions/none', { createdAt: at(2), changes: [] });
  backend.put('platformConfigVersions/cut', { createdAt: at(3), changes, changeCount: 3 });
  await app.press('▸ 0 changes');
  await app.sees('No values changed.');
  await app.press('▸ 3 changes');
  await app.sees('Value of one point', '— → 2', '… +2 changes');
  await app.doesNotSee('No values changed.');

  await app.press(/^Restore: 2025\.01\.01/);
  await app.sees(/^2025\.01\.01 \d\d:00 · Saved$/);
  backend.remove('platformConfigVersions/old');
  await app.doesNotSee('Restore these settings?');

  backend.failRead('platformConfigVersions');
  await app.sees(/^Failed to load: /, '… saved versions');
  await app.doesNotSee(/^No versions yet/);

  backend.failRead('config');
  await app.sees(/^Failed to load settings: /);
  await app.doesNotSee('Save', 'Commission');
});
