import { accountRecord } from '@/admin/shared/account-record';

import { areaLine, areaOptions, matchesAddress } from './areas';
import { archivedRow, archiveRecord } from './records';
import {
  adjustmentProblem,
  editFormOf,
  editProblem,
  toUserUpdate,
  wholeAmount,
} from './user-forms';
import { userSearchTexts, warningsOf } from './user-texts';

const account = (fields: object) => accountRecord.read('u1', fields);
const at = (address: object, personalAddress?: object) =>
  account({ profile: { address, personalAddress } });

const UB = 'Улаанбаатар';
const commuter = at({ district: 'SBD', khoroo: 11 }, { district: 'BZD', khoroo: 4 });
const rural = at({ aimag: 'Өвөрхангай', soum: 'Хархорин', khoroo: 1 });
const ACCOUNTS = [commuter, rural, at({ district: 'SBD', khoroo: 2 }), at({ formatted: 'Хөдөө' })];

describe('the address filter', () => {
  const labels = (area: object) =>
    Object.values(areaOptions(ACCOUNTS, area)).map((level) =>
      level.map(({ label }) => label).join(),
    );

  test.each([
    [{}, ['Өвөрхангай,Улаанбаатар', '', '']],
    [
      { aimag: UB, sub: 'd:SBD' },
      ['Өвөрхангай,Улаанбаатар', 'Баянзүрх,Сүхбаатар', '2-р хороо,11-р хороо'],
    ],
    [{ aimag: 'Өвөрхангай', sub: 's:Хархорин' }, ['Өвөрхангай,Улаанбаатар', 'Хархорин', '']],
  ])('offers the levels under %j', (area, levels) => expect(labels(area)).toEqual(levels));

  test('keeps offering what is chosen when no row has it', () => {
    expect(areaOptions([], { aimag: UB, sub: 'd:HUD', khoroo: '4' })).toEqual({
      aimags: [{ id: UB, label: UB }],
      subs: [{ id: 'd:HUD', label: 'Хан-Уул' }],
      khoroos: [{ id: '4', label: '4-р хороо' }],
    });
  });

  test('asks one and the same address to match every level', () => {
    expect(matchesAddress(commuter, { aimag: UB, sub: 'd:BZD', khoroo: '4' })).toBe(true);
    expect(matchesAddress(commuter, { aimag: UB, sub: 'd:SBD', khoroo: '4' })).toBe(false);
  });
});

test('a row names its area as closely as it can', () => {
  expect([...ACCOUNTS, account({})].map(areaLine)).toEqual([
    'СБД · 11-р хороо',
    'Хархорин · 1-р хороо',
    'СБД · 2-р хороо',
    'Хөдөө',
    '—',
  ]);
});

test('warnings are shown and searched, but an archive is no longer suspended', () => {
  const user = { type: 'org', status: 'suspended', kycStatus: 'rejected', kycRejectionCount: 2 };
  expect(warningsOf(account({ ...user, disputeStrikeCount: 1 }))).toBe(
    '2 татгалзал, 1 анхааруулга, Түдгэлзсэн, KYC татгалзсан',
  );

  const profile = { personalAddress: { district: 'BZD', khoroo: 4 } };
  expect(
    userSearchTexts(archivedRow(archiveRecord.read('a1', { user: { ...user, profile } }))),
  ).toEqual(['a1 Байгууллага Устгасан 2 татгалзал KYC татгалзсан Улаанбаатар Баянзүрх 4 хороо']);
});

describe('an edit', () => {
  const phone = '+97699112233';
  const user = account({ displayName: 'Бат', phone, email: 'a@b.mn', type: 'child' });
  const form = editFormOf(user);

  test.each([
    [{}, {}],
    [{ name: ' ', phone: '', email: '' }, {}],
    [{ name: ' Бат ', email: 'A@b.mn' }, { email: 'A@b.mn' }],
    [
      { name: ' Болд', phone: '88001122', type: 'org' as const },
      { displayName: 'Болд', phone: '88001122', type: 'org' },
    ],
  ])('of %j sends %j', (typed, sent) => {
    expect(toUserUpdate(user, { ...form, ...typed })).toEqual({ uid: 'u1', ...sent });
  });

  test('takes no phone or a whole one', () => {
    expect(['', '99112233', '9911223'].map((phone) => editProblem({ ...form, phone }))).toEqual([
      null,
      null,
      'Утасны дугаар 8 оронтой байх ёстой.',
    ]);
  });
});

test.each([
  [' +12.5 ', 13],
  ['-2.5', -2],
  ['1e3', 1000],
])('the amount "%s" is %d', (text, amount) => expect(wholeAmount(text)).toBe(amount));

test.each(['', '0.4', '-0.5', 'abc', '5,000', '0x10', '1e999'])(
  'the amount "%s" is refused',
  (amount) => {
    expect(adjustmentProblem({ amount, reason: '' })).toBe('Тэг биш бүхэл тоо оруулна уу.');
  },
);
