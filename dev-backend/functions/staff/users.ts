/*
 * Lets staff edit, suspend, restore and delete accounts, and correct their money and points. Each
 * operation starts with `targetAccount`, which names the account for the audit entry and refuses
 * an unknown one; later details are merged into that entry. Suspending, deleting or changing the
 * type of one's own account is refused. Edits that can affect a buying point end with
 * `publishCenter`.
 */
import type * as calls from '@/admin/console/users/calls';
import { lastCreatedFirst } from '@/core/format/calendar';
import { isValidEmail } from '@/core/format/email';
import { ACCOUNT_TYPES } from '@/core/identity/account';

import { now } from '../../engine/clock';
import { collection } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { updateUser, users } from '../../engine/users';
import { bookMoney, bookPoints, transactionsOf } from '../../ledger';
import { publishCenter } from '../centers';
import { eraseAccount, readName, setEmail, setPhone } from '../profile';
import { auditLogs, requireReason, staffFunction, type Staff } from './staff-function';

/**
 * Limits each archived list; the `counts` beside them keep the full numbers.
 */
const ARCHIVED_ENTRIES = 50;

/** The account that a call acts on, which its audit entry then names. */
export function targetAccount(uid: string, staff: Staff) {
  staff.describe({ targetType: 'user', targetId: uid });
  return users.require(uid, 'Хэрэглэгч олдсонгүй.');
}

/** Staff cannot lock themselves out. */
function refuseOwn(uid: string, { admin }: Staff) {
  if (uid === admin.uid)
    refuse('failed-precondition', 'Өөрийн бүртгэлд энэ үйлдлийг хийх боломжгүй.');
}

function requireAdjustment(amount: number, reason: string) {
  // Negative amounts pass, so an adjustment can also take away: -500 is accepted, while 0, 1.5,
  // NaN and numbers too large to be exact are refused.
  if (!Number.isSafeInteger(amount) || amount === 0) {
    refuse('invalid-argument', 'Тэг биш бүхэл тоо оруулна уу.');
  }
  requireReason(reason);
}

/** Deletes an account, and keeps a copy of it with its latest history in `deletedUsers`. */
export function archiveAccount(uid: string, deletedAt = now()): void {
  // The stored copy already has the id as `uid`, so it is dropped from the user's own fields.
  const { id: _, ...user } = users.require(uid);
  // Sorted newest first so that the cut below keeps the latest entries. With 120 transactions, the
  // count says 120 and the newest 50 are stored.
  const transactions = transactionsOf(uid).all().sort(lastCreatedFirst);
  const actions = auditLogs.where({ targetId: uid }).sort(lastCreatedFirst);

  collection('deletedUsers').set(uid, {
    uid,
    user,
    deletedAt,
    counts: { transactions: transactions.length, auditLogs: actions.length },
    transactions: transactions.slice(0, ARCHIVED_ENTRIES),
    auditLogs: actions.slice(0, ARCHIVED_ENTRIES),
  });
  // Last, because everything above reads the account and its history, and the copy must exist
  // before they go.
  eraseAccount(uid);
}

export const userFunctions: Handlers<typeof calls> = {
  adminUpdateUser: staffFunction(({ uid, displayName, phone, email, type }, staff) => {
    targetAccount(uid, staff);
    // An undefined field means no change, here and in the steps below.
    if (displayName !== undefined) updateUser(uid, { displayName: readName(displayName, 50) });
    if (phone !== undefined) setPhone(uid, phone);
    if (email !== undefined) {
      if (!isValidEmail(email)) refuse('invalid-argument', 'И-мэйл хаяг буруу байна.');
      setEmail(uid, email);
    }
    if (type !== undefined) {
      // Applies to the type alone: staff may still change their own name, phone and email.
      refuseOwn(uid, staff);
      if (!ACCOUNT_TYPES.includes(type)) refuse('invalid-argument', 'Төрөл буруу байна.');
      updateUser(uid, { type });
    }
    // After all the changes, so that what is published reflects the new values.
    publishCenter(uid);
  }, 'user.update'),

  adminSuspendUser: staffFunction(({ uid, reason }, staff) => {
    targetAccount(uid, staff);
    refuseOwn(uid, staff);
    // A restore clears the time and the reason again.
    updateUser(uid, { status: 'suspended', suspendedAt: now(), suspendReason: reason });
    publishCenter(uid);
  }, 'user.suspend'),

  adminRestoreUser: staffFunction(({ uid }, staff) => {
    const { type, status, kycStatus } = targetAccount(uid, staff);
    if (status !== 'suspended') refuse('failed-precondition', 'Бүртгэл түдгэлзээгүй байна.');
    // A suspension is no way round the verification.
    const unverified = (type === 'org' || type === 'center') && kycStatus !== 'approved';
    // An `org` whose `kycStatus` is not `approved` goes back to `pending`, and an approved one to
    // `active`. Types other than `org` and `center` become `active` either way.
    updateUser(uid, {
      status: unverified ? 'pending' : 'active',
      suspendedAt: undefined,
      suspendReason: undefined,
    });
    publishCenter(uid);
  }, 'user.restore'),

  adminDeleteUser: staffFunction(({ uid }, staff) => {
    targetAccount(uid, staff);
    refuseOwn(uid, staff);
    // The entry for this deletion is logged after the archive is made, so it is found in the audit
    // log but not in the archived copy.
    archiveAccount(uid);
  }, 'user.delete'),

  adminAdjustWallet: staffFunction(({ uid, amountMnt, reason }, staff) => {
    targetAccount(uid, staff);
    requireAdjustment(amountMnt, reason);
    bookMoney(uid, { type: 'adjustment', amountMnt, reason });
    // Adds to the entry, so the target set at the start stays.
    staff.describe({ meta: { amountMnt, reason } });
  }, 'wallet.adjust'),

  adminAdjustPoints: staffFunction(({ userUid, points, reason }, staff) => {
    targetAccount(userUid, staff);
    requireAdjustment(points, reason);
    bookPoints(userUid, { type: 'admin_adjust', points, reason });
    // Carries a summary, unlike the wallet adjustment, because the console has no label for
    // `points.adjust`.
    staff.describe({ summary: `Оноо тохируулав: ${reason}`, meta: { points, reason } });
  }, 'points.adjust'),
};
