/*
 * Checks how settings are saved, versioned, restored and published, and that order fees and
 * deadlines follow them. Each test starts from the `accounts` seed with no versions, so the
 * version list holds exactly what the test caused.
 */
import type { SettingsPatch } from '@/admin/shared/settings-calls';

import { control } from '../../control';
import { PLACES } from '../../seed/places';
import { haulPrice } from '../orders/hauls';
import { orderDeadline } from '../orders/lifecycle';
import { settingsFunctions } from './settings';
import { settingsVersions } from './settings-versions';

const save = (patch: SettingsPatch) =>
  control.call('admin', settingsFunctions.adminUpdateSettings, patch);
const restore = (versionId = '') =>
  control.call('admin', settingsFunctions.adminRestoreSettingsVersion, { versionId });

const CLIP = { kind: 'video', url: 'https://media.test/clip.mp4' } as const;

beforeEach(() => control.reset('accounts'));

test('a save merges prices and intros by entry, removes a null, and publishes only what is public', () => {
  save({ planPrices: { '3m': 33_000 }, introMedia: { org: CLIP, soh: CLIP }, aboutImageUrl: 'a' });
  // Entries that this second save does not name must survive: `3m` stays beside the new `1m`, and
  // `soh` stays when `org` is removed.
  save({
    planPrices: { '1m': 11_000 },
    introMedia: { org: null },
    aboutImageUrl: null,
    autoCreditHours: 1,
  });

  const prices = { '1m': 11_000, '3m': 33_000 };
  const introMedia = { soh: CLIP };
  expect(control.get('config/platform')).toEqual({
    id: 'platform',
    planPrices: prices,
    introMedia,
    autoCreditHours: 1,
  });
  // The public copy carries the prices under another name, `packagePrices`, and leaves out
  // `autoCreditHours`.
  expect(control.get('public/landingStats')).toEqual({
    id: 'landingStats',
    packagePrices: prices,
    introMedia,
  });
});

test('a restore replaces the settings, spares the pictures, and is a version itself', () => {
  save({ planPrices: { '1m': 11_000 } });
  save({ planPrices: { '1m': 12_000 }, platformFeeRate: 0.1, bannerImageUrl: 'b' });

  // The first save records two versions, the state before it and the state after it. Index 1 is
  // therefore the one with the price of 11,000.
  restore(settingsVersions.all()[1]?.id);

  // The restored version has no banner, yet the banner saved later is still there.
  expect(control.get('public/landingStats')).toEqual({
    id: 'landingStats',
    packagePrices: { '1m': 11_000 },
    bannerImageUrl: 'b',
  });
  // In order: the initial state, two saves and the restore. A setting that is absent on one side
  // shows as empty text, and the banner appears in no list because versions leave pictures out.
  expect(settingsVersions.all().map(({ changes }) => changes)).toEqual([
    undefined,
    [{ path: 'planPrices.1m', from: '', to: '11000' }],
    [
      { path: 'planPrices.1m', from: '11000', to: '12000' },
      { path: 'platformFeeRate', from: '', to: '0.1' },
    ],
    [
      { path: 'planPrices.1m', from: '12000', to: '11000' },
      { path: 'platformFeeRate', from: '0.1', to: '' },
    ],
  ]);
});

test('a value out of range and an unknown version are refused, and leave no version', () => {
  // The message counts in another unit than the value: 0.1 is accepted above, while 4 is refused
  // although it lies between 0 and 20.
  expect(() => save({ platformFeeRate: 4 })).toThrow('0–20 хооронд тоо оруулна уу.');
  expect(() => save({ regularPlanPrices: { '1m': 0 } })).toThrow('Эерэг бүхэл тоо оруулна уу.');
  expect(() => restore('gone')).toThrow('Хувилбар олдсонгүй.');
  // Not even the initial state is recorded, because the checks come before any version is made.
  expect(settingsVersions.all()).toEqual([]);
});

test('fees and time limits follow a save', () => {
  // A zero price per kilometre takes distance out of the sum, so the fee is the base of 20,000. A
  // commission of 25% takes 5,000 and leaves 15,000.
  save({
    haulFeeBaseMnt: 20_000,
    haulFeePerKmMnt: 0,
    haulCommissionRate: 0.25,
    pickupOrderExpiryHours: 2,
  });

  const { lat: latitude, lng: longitude } = PLACES.seoulStreet;
  expect(haulPrice({ location: { latitude, longitude }, amountValue: 1 })).toEqual({
    feeMnt: 20_000,
    centerPayoutMnt: 15_000,
  });
  // Converts milliseconds to hours. One decimal tolerates a gap of under 0.05 hours, or three
  // minutes, for the time the test itself takes.
  expect((orderDeadline().getTime() - Date.now()) / 3_600_000).toBeCloseTo(2, 1);
});
