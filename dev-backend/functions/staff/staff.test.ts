/*
 * Guards the boundary around staff work: who may call its functions, who may read its collections,
 * and what a call leaves in the audit log. The function and member lists are derived from the real
 * tables, so new entries are covered without a change here.
 */
import { control } from '../../control';
import { allows, allowsGroupRead, STAFF_COLLECTIONS } from '../../engine/access';
import { ACCOUNTS } from '../../seed/accounts';
import { runAs } from '../../wire/callables';
import { serverFunctions } from '..';
import { staffFunctions } from '.';
import { kycReviewFunctions } from './kyc';
import { auditLogs } from './staff-function';

/**
 * The second condition catches staff functions whose names lack the `admin` prefix.
 */
const STAFF_FUNCTIONS = Object.entries(serverFunctions).filter(
  ([name]) => name.startsWith('admin') || name in staffFunctions,
);
const MEMBERS = Object.values(ACCOUNTS).filter(({ type }) => type !== 'admin');

const refusal = (code: string) => expect.objectContaining({ code });

beforeEach(() => control.reset('accounts'));

test.each(STAFF_FUNCTIONS)('%s refuses a visitor and every member', (_, handler) => {
  // Empty arguments are enough, because `staffFunction` checks the caller before it runs the
  // handler's own code. A handler that read its arguments first could fail with another error.
  const callAs = (uid?: string) => () =>
    runAs(uid, (caller) => Reflect.apply(handler, undefined, [{}, caller]));

  expect(callAs()).toThrow(refusal('unauthenticated'));
  for (const { uid } of MEMBERS) expect(callAs(uid)).toThrow(refusal('permission-denied'));
});

test('only staff read the staff collections, and wallets across accounts', () => {
  // Transactions are read as a group across accounts, which has its own rule, so they are asked
  // about separately.
  const readable = (viewer?: { uid: string; type?: string; admin?: boolean }) => [
    ...STAFF_COLLECTIONS.filter((name) => allows('read', { viewer, path: [name], fields: {} })),
    ...['transactions'].filter((group) => allowsGroupRead(viewer, group)),
  ];

  // Staff may read more than is listed here, but the check below allows everyone else nothing at
  // all.
  expect(readable({ uid: 'admin', admin: true })).toEqual(
    expect.arrayContaining([
      ...['config', 'platformConfigVersions', 'adminAuditLogs', 'deletedUsers', 'commissions'],
      ...['settlementBatches', 'volunteerApplications', 'pushCampaigns', 'transactions'],
    ]),
  );
  for (const viewer of [undefined, ...MEMBERS]) expect(readable(viewer)).toEqual([]);
});

test('an operation leaves one audit entry, and a refused one leaves none', () => {
  const userUid = ACCOUNTS.kycSubmitted.uid;
  const approve = () => control.call('admin', kycReviewFunctions.adminApproveKyc, { userUid });

  approve();
  // The account is already approved by now. The refusal is thrown before the log is written.
  expect(approve).toThrow(refusal('failed-precondition'));

  // The array must also match in length, so a second entry would fail the test.
  expect(auditLogs.all()).toMatchObject([
    { action: 'kyc.approve', adminName: ACCOUNTS.admin.displayName, targetId: userUid },
  ]);
});
