import { userProfileRecord } from '@/core/identity/account';

import { admissionOf } from './admission';

const SUSPENDED = { status: 'suspended', suspendedAt: new Date() };
const CLOSED = { regularAccessDisabled: true };

test.each([
  ['admin', {}, CLOSED, 'enter', '/admin'],
  ['regular', {}, {}, 'ask-code', '/user'],
  ['regular', {}, { userLoginOtpEnabled: false }, 'enter', '/user'],
  ['regular', SUSPENDED, CLOSED, 'turn-away', '/access-restricted'],
  ['org', {}, CLOSED, 'ask-code', '/org'],
  ['org', SUSPENDED, {}, 'enter', '/suspended'],
  ['org', { status: 'suspended' }, {}, 'ask-code', '/profile/subscription'],
  ['center', { status: 'pending', kycStatus: 'submitted' }, {}, 'ask-code', '/pending'],
  ['child', {}, CLOSED, 'enter', '/child'],
  ['collector', {}, {}, 'enter', '/collector'],
])('%s %j under %j: %s, %s', (type, fields, switches, verdict, route) => {
  const profile = userProfileRecord.read('uid', { type, status: 'active', ...fields });
  const account = { profile, type: profile.type, status: profile.status, staff: type === 'admin' };
  const defaults = { regularAccessDisabled: false, userLoginOtpEnabled: true };

  expect(admissionOf(account, { ...defaults, ...switches })).toEqual({ verdict, route });
});
