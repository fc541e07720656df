import { settingsRecord } from '@/admin/shared/settings-record';
import { SETTINGS } from '@/admin/shared/settings-table';
import { TRANSLATORS } from '@/core/language/translate';
import { EN } from '@/dictionary';
import { STAFF_EN } from '@/dictionary/staff';

import { fieldLabel } from './field-label';
import type { Inputs } from './setting-rows';
import { fmtPct, formatValue } from './setting-units';
import { inputsOf, settingsForm } from './settings-form';

const read = (fields: object) => settingsRecord.read('platform', fields);

const DEPOT = { formatted: 'Агуулах', lat: 47.9, lng: 106.9 };
const CONTACT = { phone: '7700', email: 'a@b.mn', address: '', hours: '' };

describe('the patch', () => {
  const stored = read({
    platformFeeRate: 0.04,
    haulCommissionRate: 0.123456789,
    qrTokenTtlMinutes: 30,
    planPrices: { '3m': 33_000 },
    recommendedSubscriptionPlan: '6m',
    shopPickupAddress: DEPOT,
    contact: { phone: '7700', email: 'a@b.mn' },
    social: { facebook: ' padded ' },
    promoPushesPerDay: 2,
  });

  test.each<[string, Inputs, object]>([
    ['an untouched form', {}, {}],
    [
      'stored values typed again',
      { platformFeeRate: '4', qrTokenTtlMinutes: ' 30.0 ', 'planPrices.3m': '33000' },
      {},
    ],
    [
      'blanked inputs',
      { platformFeeRate: ' ', recommendedSubscriptionPlan: '', shopPickupAddress: null },
      {},
    ],
    [
      'a percent',
      { platformFeeRate: '4.5', pointsEarnRatePercent: '4.5' },
      { platformFeeRate: 0.045, pointsEarnRatePercent: 4.5 },
    ],
    ['a ratio of many decimals', { platformFeeRate: '7.123456' }, { platformFeeRate: 0.071235 }],
    ['a default, which is then stored', { autoCreditHours: '72' }, { autoCreditHours: 72 }],
    ['zero', { platformFeeRate: '0' }, { platformFeeRate: 0 }],
    [
      'one price',
      { 'planPrices.1m': '1e4', 'regularPlanPrices.3m': '3000' },
      { planPrices: { '1m': 10_000 }, regularPlanPrices: { '3m': 3000 } },
    ],
    [
      'absent switches at their defaults',
      { testPlanEnabled: true, shopDeliveryEnabled: false },
      {},
    ],
    ['the test plan switched off', { testPlanEnabled: false }, { testPlanEnabled: false }],
    ['another plan', { recommendedSubscriptionPlan: '1m' }, { recommendedSubscriptionPlan: '1m' }],
    ['a delivery fee, rounded', { shopDeliveryFeeMnt: '100.4' }, { shopDeliveryFeeMnt: 100 }],
    ['a delivery fee that rounds to the absent one', { shopDeliveryFeeMnt: '0.4' }, {}],
    [
      'a moved pickup point',
      { shopPickupAddress: { ...DEPOT, formatted: 'Цэг', lat: 48 } },
      { shopPickupAddress: { ...DEPOT, formatted: 'Цэг', lat: 48 } },
    ],
    ['one contact cleared', { 'contact.phone': '' }, { contact: { ...CONTACT, phone: '' } }],
    ['every contact cleared', { 'contact.phone': '', 'contact.email': ' ' }, {}],
  ])('of %s', (_, typed, patch) => {
    const form = settingsForm(stored, { ...inputsOf(stored), ...typed });
    expect(form.patch).toStrictEqual(patch);
    expect(form).toMatchObject({ dirty: Object.keys(patch).length > 0, invalid: false });
  });
});

test.each([
  ['platformFeeRate', ['0', '20'], ['20.01', '-1', '4%', '4,5']],
  ['haulCommissionRate', ['50'], ['50.1']],
  ['planPrices.test', ['1', '100000000'], ['0', '1.5', '100000001']],
  ['pointsRedemptionValueMnt', ['0.5'], ['1000001']],
  ['shopDeliveryFeeMnt', ['0', '99.9'], ['-0.1', 'free', 'Infinity']],
])('%s accepts %j, and %j block the save', (path, valid, invalid) => {
  const blocks = (text: string) => settingsForm(read({}), { [path]: text }).invalid;
  expect([...valid, ...invalid].filter(blocks)).toEqual(invalid);
});

test('a stored value out of range blocks the save until it is blanked', () => {
  const stored = read({ lockTtlMinutes: 2.5 });
  expect(settingsForm(stored, {}).invalid).toBe(true);
  expect(settingsForm(stored, { lockTtlMinutes: '' })).toMatchObject({
    invalid: false,
    dirty: false,
  });
});

test('current values show exactly', () => {
  expect([0.04, 0.07, 0.125, 0.01 + 0.045].map(fmtPct)).toEqual(['4%', '7%', '12.50%', '5.50%']);
  expect(formatValue(0.5, 'exactMnt', TRANSLATORS.en)).toBe('₮ 0.5');
  expect([1, 7].map((days) => formatValue(days, 'days', TRANSLATORS.en))).toEqual([
    '1 day',
    '7 days',
  ]);
});

test('a changed path is named by its setting, or stays as it is', () => {
  expect(
    ['promoPushesPerDay', 'planPrices.1m', 'unknown.a.b', 'constructor'].map(fieldLabel),
  ).toEqual(['Өдрийн мэдэгдлийн тоо', 'Багцын үнэ · 1m', 'unknown · a.b', 'constructor']);
});

test('every text of the table has its English', () => {
  const textsOf = (value: unknown): unknown[] =>
    typeof value === 'object' && value ? Object.values(value).flatMap(textsOf) : [value];
  const mongolian = textsOf(SETTINGS)
    .map(String)
    .filter((text) => /\p{Script=Cyrillic}/u.test(text));
  expect(mongolian.filter((text) => !(text in EN || text in STAFF_EN))).toEqual([]);
});
