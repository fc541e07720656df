import { userProfileRecord } from '@/core/identity/account';

import { profileComplete } from './completeness';
import { deriveIdentity } from './identity';

const account = (data: Record<string, unknown>) => userProfileRecord.read('u1', data);

test.each([
  [
    'org',
    { displayName: 'Бат Дорж', profile: { orgName: '' } },
    { name: 'Бат Дорж', sub: 'Байгууллага', initials: 'БД', tone: 'blue' },
  ],
  ['ctr', { displayName: 'Бат', profile: { centerName: 'Эко' } }, { name: 'Эко', tone: 'green' }],
  ['ctr', null, { name: 'Дахивар нөөцийн цэг', sub: '', initials: 'ДН' }],
  ['child', { profile: { school: '1-р сургууль' } }, { name: 'Сурагч', sub: '1-р сургууль' }],
  [
    'user',
    { displayName: ' ', photoURL: 'me.png' },
    { name: ' ', sub: 'Хувь хүн', initials: '?', photoURL: 'me.png' },
  ],
] as const)('the identity of %s %j', (role, data, identity) => {
  expect(deriveIdentity(role, data && account(data))).toMatchObject(identity);
});

describe('profileComplete', () => {
  const phone = '9911-2233';
  const center = {
    type: 'center',
    phone,
    profile: { centerName: 'Эко', address: { lat: 0 }, acceptedMaterials: ['glass'] },
  };

  test.each([
    [
      'an empty buying point',
      { type: 'center' },
      0,
      ['centerName', 'address', 'phone', 'acceptedMaterials', 'vehicle'],
    ],
    ['a buying point without a vehicle', center, 0, ['vehicle']],
    ['a buying point with one', center, 1, []],
    [
      'an address without a point',
      { type: 'org', phone, profile: { orgName: ' ', address: { formatted: 'УБ' } } },
      0,
      ['orgName', 'address'],
    ],
    [
      'an address with only a location',
      {
        type: 'org',
        phone,
        profile: { orgName: 'СӨХ', address: { location: { latitude: 47, longitude: 106 } } },
      },
      0,
      [],
    ],
    ['a pupil with a name', { type: 'child', displayName: 'Бат' }, 0, []],
    ['no type and a short phone', { phone: '991122' }, 0, ['displayName', 'phone']],
  ])('%s', (_, data, vehicleCount, keys) => {
    const { complete, missing } = profileComplete(account(data), { vehicleCount });
    expect(missing.map(({ key }) => key)).toEqual(keys);
    expect(complete).toBe(keys.length === 0);
  });

  test('is incomplete without a document, with nothing to name', () => {
    expect(profileComplete(null, { vehicleCount: 1 })).toEqual({ complete: false, missing: [] });
  });
});
