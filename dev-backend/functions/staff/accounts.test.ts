/*
 * Runs the staff calls on accounts, plans and wallets as the seeded admin, then reads the outcome
 * straight from the stores. Each test changes shared state, so `control.reset()` runs before every
 * one, and a suspension or deletion in one test cannot reach the next. The expected results come
 * from how two rules meet, such as a staff suspension against a plan change, a restore or an
 * approval.
 */
import { control } from '../../control';
import { fromNow } from '../../engine/clock';
import { users } from '../../engine/users';
import { unbalancedWallets, walletOf } from '../../ledger';
import { ACCOUNTS } from '../../seed/accounts';
import { centers } from '../centers';
import { subscriptions } from '../membership-rules';
import { planEnd } from '../subscriptions';
import { kycReviewFunctions } from './kyc';
import { planFunctions } from './subscriptions';
import { userFunctions } from './users';

const { adminSetSubscription } = planFunctions;
const { adminAdjustWallet, adminDeleteUser, adminRestoreUser, adminSuspendUser, adminUpdateUser } =
  userFunctions;

/**
 * Looks the account up afresh on each call, so it can be asked before and after a change.
 */
const statusOf = (uid: string) => users.require(uid).status;
const planOf = (uid: string) => subscriptions.require(users.require(uid).currentSubscriptionId);

beforeEach(() => control.reset());

test.each([
  { action: 'grant', plan: '1m' },
  { action: 'setExpiry', expiresAtMs: fromNow({ days: 9 }).getTime() },
] as const)('$action lifts a lapse, but never a suspension by staff', (change) => {
  // Spreading `change` into the request lets one test body serve both the grant and the new
  // expiry.
  const apply = (userUid: string) =>
    control.call('admin', adminSetSubscription, { userUid, ...change, reason: 'x' });
  const { orgLapsed, suspended } = ACCOUNTS;

  expect([apply(orgLapsed.uid), apply(suspended.uid)]).toEqual([
    { reactivated: true },
    { reactivated: false },
  ]);
  expect([statusOf(orgLapsed.uid), statusOf(suspended.uid)]).toEqual(['active', 'suspended']);
  expect(planOf(orgLapsed.uid).status).toBe('active');
});

test('a grant is free, and adds to what is left', () => {
  // Read before the grant, because the new end is measured from this one.
  const { expiresAt = new Date(0) } = planOf('org');
  control.call('admin', adminSetSubscription, {
    userUid: 'org',
    action: 'grant',
    plan: '3m',
    reason: 'x',
  });

  // The end counts from the old expiry and not from today, so the days already paid for are kept.
  expect(planOf('org')).toMatchObject({
    expectedAmountMnt: 0,
    expiresAt: planEnd('3m', expiresAt),
  });
  expect(planOf('org').paidAt).toBeUndefined();
});

test('a suspension hides a buying point, and neither a restore nor an approval skips the other', () => {
  const applicant = ACCOUNTS.kycSubmitted.uid;
  for (const uid of ['center', applicant]) control.call('admin', adminSuspendUser, { uid });
  expect(centers.get('center')).toBeUndefined();

  for (const uid of ['center', applicant]) control.call('admin', adminRestoreUser, { uid });
  expect(centers.get('center')).toBeDefined();
  // The applicant goes back to waiting, not to active, since no one has approved the documents
  // yet.
  expect(statusOf(applicant)).toBe('pending');

  // Approval activates an account only when it has no `suspendedAt`, so this second suspension
  // must outlast it.
  control.call('admin', adminSuspendUser, { uid: applicant });
  control.call('admin', kycReviewFunctions.adminApproveKyc, { userUid: applicant });
  expect(statusOf(applicant)).toBe('suspended');
});

test('a taken phone is refused until its account is deleted', () => {
  const { phone } = ACCOUNTS.household2;
  // Kept as a function so that the same request can be tried before and after the deletion.
  const take = () => control.call('admin', adminUpdateUser, { uid: 'household', phone });

  expect(take).toThrow('Энэ утасны дугаар бүртгэлтэй байна.');
  control.call('admin', adminDeleteUser, { uid: 'household2' });
  take();
  expect(users.require('household').phone).toBe(phone);
});

test('staff cannot overdraw a wallet or lock themselves out', () => {
  // Takes out one more than there is: a balance of 500 gives -501, which would leave -1.
  const amountMnt = -walletOf('household').balanceMnt - 1;
  expect(() =>
    control.call('admin', adminAdjustWallet, { uid: 'household', amountMnt, reason: 'x' }),
  ).toThrow('Үлдэгдэл хүрэлцэхгүй байна.');
  // A refused adjustment must leave no half-written entry in the ledger.
  expect(unbalancedWallets()).toEqual([]);

  for (const handler of [adminSuspendUser, adminDeleteUser]) {
    expect(() => control.call('admin', handler, { uid: 'admin' })).toThrow(/^Өөрийн бүртгэлд/);
  }
});
