/*
 * Creates accounts in unusual states: a repeated application, a plan in grace, a plan granted and
 * closed, and a deleted account. Each case first joins its own user, with both a sign-in identity
 * and a user row, then adds records under that uid. No case builds on another. States are partly
 * written directly and partly reached through the staff functions, and the dates of related
 * records are chosen to agree.
 */
import { ago } from '../../engine/clock';
import { config } from '../../engine/config';
import { createIdentity } from '../../engine/identities';
import { updateUser, users, type User } from '../../engine/users';
import { vehiclesOf } from '../../functions/fleet/vehicles';
import { kycDocs } from '../../functions/kyc';
import { subscriptions } from '../../functions/membership-rules';
import { auditLogs } from '../../functions/staff/staff-function';
import { closePlan, grantPlan } from '../../functions/staff/subscriptions';
import { archiveAccount } from '../../functions/staff/users';
import { bookMoney } from '../../ledger';
import { ACCOUNTS } from '../accounts';
import { storePicture } from '../pictures';
import { PLACES } from '../places';

/**
 * Lies outside the capital, so it has a `soum` where the entries of PLACES have a district, and no
 * coordinates.
 */
const DARKHAN = { formatted: 'Шинэ Дархан, Дархан-Уул', aimag: 'Дархан-Уул', soum: 'Дархан' };

/**
 * The default status comes before the spread, so a case may replace it, as 'pending' does below.
 * Email, push setting and creation time come after it and can't be overridden. The uid is returned
 * for use in further records.
 */
function join(uid: string, days: number, user: Omit<User, 'pushEnabled'>) {
  const email = `${uid}@velmora.test`;
  const createdAt = ago({ days });
  createIdentity({ uid, email, password: config.password });
  users.set(uid, { status: 'active', ...user, email, pushEnabled: true, createdAt });
  return uid;
}

/** A buying point that was rejected once and has sent its documents again. */
function seedSecondApplication() {
  const userUid = join('kyc-resubmitted', 5, {
    type: 'center',
    status: 'pending',
    displayName: 'Налайх нөөц',
    phone: '80010055',
    kycStatus: 'submitted',
    kycRejectionCount: 1,
    updatedAt: ago({ hours: 3 }),
    profile: {
      centerName: 'Налайх нөөц',
      registrationNumber: '6010055',
      address: PLACES.nalaikh,
      acceptsWalkIns: true,
      acceptedMaterials: ['metal', 'tyre'],
      openHours: 'Да–Ба 09:00–18:00',
    },
  });
  vehiclesOf(userUid).set('canter', { plateNumber: '2648 УБЕ', capacityKg: 2000 });
  // Leaves one rejected and one pending document, in line with the rejection count of 1. The
  // status is part of the id, so the second doesn't overwrite the first.
  for (const status of ['rejected', 'pending'] as const) {
    const id = `${userUid}-${status}`;
    const fileUrl = storePicture(`kyc/${userUid}/${id}.svg`, { emoji: '📄', tone: 'blue' });
    kycDocs.set(id, { userUid, docType: 'business_registration', fileUrl, status });
  }
}

/** A household outside the capital, in the grace days of its plan, with a renewal left unpaid. */
function seedPlanInGrace() {
  const userUid = join('household-in-grace', 33, {
    type: 'regular',
    displayName: 'Хүрэлийн Одонтуяа',
    phone: '95118899',
    profile: { personalAddress: DARKHAN },
  });
  const plan = { userUid, plan: '1m', expectedAmountMnt: 1000, autoRenew: false } as const;
  // The plan ran for 30 days, from 32 days ago to 2 days ago, and the account joined a day before
  // paying.
  const [paidAt, expiresAt] = [ago({ days: 32 }), ago({ days: 2 })];
  subscriptions.set('sub-grace', {
    ...plan,
    status: 'grace',
    createdAt: paidAt,
    paidAt,
    expiresAt,
  });
  // The renewal is created at the moment the paid plan ran out.
  subscriptions.set('sub-unpaid', {
    ...plan,
    status: 'pending_payment',
    createdAt: expiresAt,
    expiresAt,
  });
  // The account points to the plan in grace, not to the unpaid renewal.
  updateUser(userUid, { currentSubscriptionId: 'sub-grace' });
}

function seedClosedGrant() {
  const uid = join('household-plan-closed', 20, {
    type: 'regular',
    displayName: 'Чимэдийн Баярмаа',
    phone: '95117700',
    profile: { personalAddress: PLACES.departmentStore },
  });
  // The plan has to be granted first, so that there is one to close.
  grantPlan(uid, '3m', 'Төлбөр давхар татагдсан тул нөхөж олгов');
  closePlan(uid);
}

function seedDeletedAccount() {
  const uid = join('household-deleted', 90, {
    type: 'regular',
    displayName: 'Лувсангийн Энхжин',
    phone: '88009911',
    profile: { personalAddress: PLACES.yarmag },
  });
  const about = { adminName: ACCOUNTS.admin.displayName, targetType: 'user', targetId: uid };
  // A mistaken entry and its reversal a day later, which add up to 0.
  for (const [amountMnt, days] of [
    [4000, 40],
    [-4000, 39],
  ] as const) {
    // Shared by the booking and its audit entry, so that the two agree on the time.
    const createdAt = ago({ days });
    bookMoney(uid, { type: 'adjustment', amountMnt, reason: 'Андуурсан бичилт', createdAt });
    auditLogs.add({ ...about, action: 'wallet.adjust', createdAt });
  }
  const deletedAt = ago({ days: 12 });
  // Comes after the bookings, so that the account is archived with its money history in place.
  archiveAccount(uid, deletedAt);
  auditLogs.add({ ...about, action: 'user.delete', createdAt: deletedAt });
}

/** Accounts in the states that only staff have to deal with. */
export function seedAccountCases(): void {
  seedSecondApplication();
  seedPlanInGrace();
  seedClosedGrant();
  seedDeletedAccount();
}
