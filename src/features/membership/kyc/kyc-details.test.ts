import { userProfileRecord } from '@/core/identity/account';

import { prefilledDetails, toSubmission } from './kyc-details';

const phone = '99112233';

test('a stored phone loses its country code, and an unlisted profession goes to the free text', () => {
  const account = userProfileRecord.read('u1', {
    phone: `+976 ${phone}`,
    profile: { profession: 'Жолооч' },
  });
  expect(prefilledDetails(account)).toEqual({
    phone,
    registrationNumber: '',
    profession: 'Бусад',
    professionOther: 'Жолооч',
  });
});

test.each([
  [{}, {}],
  [{ registrationNumber: ' 9011223 ' }, { registrationNumber: '9011223' }],
  [{ profession: 'Менежер', professionOther: 'Жолооч' }, { profession: 'Менежер' }],
  [{ profession: 'Бусад', professionOther: '  ' }, {}],
  [
    { profession: 'Бусад', professionOther: ' Жолооч ' },
    { profession: 'Жолооч', professionOther: 'Жолооч' },
  ],
])('%j is sent as %j', (typed, sent) => {
  expect(toSubmission({ ...prefilledDetails(null), phone, ...typed })).toEqual({ phone, ...sent });
});
