import { act, renderHook } from '@testing-library/react-native';

import { userProfileRecord } from '@/core/identity/account';
import { useProfileWait } from '@/core/identity/use-profile-wait';

import { accountFacts } from './account-facts';
import { gateRedirect } from './root-gate';
import { mayEnter } from './sections';

const signedIn = (profile: Record<string, unknown>, admin = false) =>
  accountFacts({ admin }, userProfileRecord.read('u1', { status: 'active', ...profile }));

const suspension = { status: 'suspended', suspendedAt: new Date() };

const ACCOUNTS = {
  visitor: accountFacts(null, null),
  household: signedIn({ type: 'regular' }),
  untyped: signedIn({}),
  pupil: signedIn({ type: 'child' }),
  collector: signedIn({ type: 'collector' }),
  member: signedIn({ type: 'member' }),
  org: signedIn({ type: 'org' }),
  center: signedIn({ type: 'center' }),
  lapsed: signedIn({ type: 'org', status: 'suspended' }),
  barred: signedIn({ type: 'org', ...suspension }),
  staff: signedIn({ type: 'org', ...suspension }, true),
  newcomer: signedIn({ type: 'org', status: 'pending' }),
  located: signedIn({ type: 'center', status: 'pending', profile: { address: {} } }),
  submitted: signedIn({ type: 'org', status: 'pending', kycStatus: 'submitted' }),
  claimsOnly: accountFacts({ type: 'center', status: 'suspended', admin: false }, null),
  staleClaims: accountFacts(
    { type: 'org', status: 'pending', admin: false },
    userProfileRecord.read('u1', { status: 'active' }),
  ),
};
type Who = keyof typeof ACCOUNTS;

type More = { planMissing?: true; revoked?: true; landing?: string };

const redirect = (who: Who, section?: string, more?: More) =>
  gateRedirect({ account: ACCOUNTS[who], section, planMissing: false, ...more });

const SECTIONS = [
  'intro',
  '(auth)',
  'admin',
  'suspended',
  'user',
  'org',
  'ctr',
  'child',
  'collector',
  '(onboarding)',
  'profile',
];

describe.each<[Who, string, string, string[]]>([
  ['visitor', '/intro', 'intro', ['intro', '(auth)']],
  ['household', '/user', 'user', ['user', 'profile']],
  ['untyped', '/user', 'user', ['user', 'profile']],
  ['pupil', '/child', 'child', ['child', 'profile']],
  ['collector', '/collector', 'collector', ['collector', 'profile']],
  ['member', '/access-restricted', 'access-restricted', ['user', 'profile']],
  ['org', '/org', 'org', ['org', '(onboarding)', 'profile']],
  ['center', '/ctr', 'ctr', ['ctr', '(onboarding)', 'profile']],
  ['lapsed', '/org', 'org', ['suspended', 'org', '(onboarding)', 'profile']],
  ['barred', '/suspended', 'suspended', ['suspended']],
  ['staff', '/admin', 'admin', ['admin', 'suspended']],
  ['newcomer', '/address', '(onboarding)', ['(onboarding)', 'profile']],
  ['located', '/kyc', '(onboarding)', ['(onboarding)', 'profile']],
  ['submitted', '/pending', '(onboarding)', ['(onboarding)', 'profile']],
  ['claimsOnly', '/ctr', 'ctr', ['suspended', 'ctr', '(onboarding)', 'profile']],
  ['staleClaims', '/org', 'org', ['org', '(onboarding)', 'profile']],
])('%s', (who, path, section, open) => {
  test(`is sent to ${path} and comes to rest there`, () => {
    expect(redirect(who)).toBe(path);
    expect(mayEnter(section, ACCOUNTS[who])).toBe(true);
    expect(redirect(who, section)).toBeNull();
  });

  test('is offered its own sections only', () => {
    expect(SECTIONS.filter((name) => mayEnter(name, ACCOUNTS[who]))).toEqual(open);
  });
});

test.each<[Who, string, More, string | null]>([
  ['household', 'payment', {}, null],
  ['household', 'a-new-page', {}, null],
  ['lapsed', 'suspended', {}, '/org'],
  ['household', 'org', {}, '/user'],
  ['household', '(auth)', {}, '/user'],
  ['household', '(auth)', { landing: '/welcome' }, '/welcome'],
  ['household', 'org', { landing: '/welcome' }, '/user'],
  ['pupil', '(auth)', { landing: '/child/qr' }, '/child/qr'],
  ['lapsed', '(auth)', { landing: '/profile/subscription' }, '/profile/subscription'],
  ['newcomer', '(auth)', { landing: '/join/org-kyc' }, '/address'],
  ['household', 'user', { planMissing: true }, null],
  ['org', 'payment', { planMissing: true }, '/plan'],
  ['newcomer', 'join', { planMissing: true }, '/address'],
  ['member', 'help', {}, '/access-restricted'],
  ['visitor', 'help', {}, null],
  ['visitor', 'payment', {}, '/intro'],
  ['visitor', 'news', { revoked: true }, '/login'],
  ['visitor', 'help', { revoked: true }, null],
  ['staff', '+not-found', {}, null],
])('%s in %s with %j is redirected to %s', (who, section, more, path) => {
  expect(redirect(who, section, more)).toBe(path);
});

test('keeps the sign-in pages open under an account that has just signed in', () => {
  expect(mayEnter('(auth)', ACCOUNTS.household, '(auth)')).toBe(true);
});

test('waits six seconds for a profile, and anew at the next sign-in', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook((uid?: string) => useProfileWait(uid, Boolean(uid)), {
    initialProps: 'u1',
  });

  act(() => jest.advanceTimersByTime(5999));
  expect(result.current).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBe(false);

  rerender(undefined);
  rerender('u1');
  expect(result.current).toBe(true);
  jest.useRealTimers();
});
