import { userProfileRecord } from '@/core/identity/account';

import { reviewProgress } from './review-progress';

test.each([
  [{ kycStatus: 'submitted' }, {}],
  [{ kycStatus: 'rejected' }, { rejected: true }],
  [{ kycStatus: 'rejected', status: 'active' }, { next: '/ctr' }],
  [{ kycStatus: 'none' }, { next: '/join/ctr-kyc' }],
  [{ kycStatus: 'approved', status: 'suspended' }, { next: '/profile/subscription' }],
])('a buying point with %j gets %j', (fields, progress) => {
  const profile = userProfileRecord.read('u1', { type: 'center', status: 'pending', ...fields });
  expect(reviewProgress(profile)).toEqual(progress);
});
