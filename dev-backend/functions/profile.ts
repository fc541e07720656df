import { isValidPhone, normalizePhone } from '@/core/format/phone';
import { avatarCooldownDaysLeft } from '@/domain/account/avatar-cooldown';
import type * as calls from '@/domain/account/profile-calls';
import { realEmail } from '@/domain/account/real-email';
import { normalizeWeekHours } from '@/domain/centers/week-hours';
import { hasOrderStatus } from '@/domain/orders/status';

import { now } from '../engine/clock';
import { config } from '../engine/config';
import type { Account, Handlers } from '../engine/handlers';
import { changeEmail, identities } from '../engine/identities';
import { refuse } from '../engine/refusal';
import { listDocuments, writeDocument } from '../engine/store';
import { updateProfile, updateUser, users, type User } from '../engine/users';
import { wallets } from '../ledger';
import { centers, publishCenter } from './centers';
import { redeemEmailCode } from './credentials';
import { pickupOrders } from './orders/store';

export function readName(text: string, maxLength: number): string {
  const name = text.trim();
  if (!name || name.length > maxLength) refuse('invalid-argument', 'Нэр буруу байна.');
  return name;
}

/** Changes the address of both the sign-in and the account. */
export function setEmail(uid: string, email: string): void {
  changeEmail(uid, email);
  updateUser(uid, { email: identities.require(uid).email });
}

export function setPhone(uid: string, phone: string): void {
  if (!isValidPhone(phone)) refuse('invalid-argument', 'Утасны дугаар буруу байна.');
  // A buying point finds the seller of a walk-in by phone.
  const national = normalizePhone(phone);
  if (users.find((other) => other.id !== uid && normalizePhone(other.phone) === national)) {
    refuse('already-exists', 'Энэ утасны дугаар бүртгэлтэй байна.');
  }
  updateUser(uid, { phone: national });
}

/** What the account shares with another, such as a settlement, stays in the other's history. */
export function eraseAccount(uid: string): void {
  const isOwn = (path: string) =>
    path.startsWith(`users/${uid}/`) || path.startsWith(`wallets/${uid}/`);
  listDocuments(isOwn).forEach(({ path }) => writeDocument(path, undefined));
  pickupOrders
    .where((order) => order.requesterId === uid && hasOrderStatus(order, 'open'))
    .forEach(({ id }) => pickupOrders.delete(id));
  [centers, wallets, users, identities].forEach((records) => records.delete(uid));
}

function changeContact(
  { uid, type, email: current }: Account,
  { email, phone, otpId, code }: calls.ProfileUpdates,
) {
  if (email !== undefined && phone !== undefined) {
    refuse('invalid-argument', 'И-мэйл, утсыг нэг дор солих боломжгүй.');
  }
  if (email !== undefined) {
    redeemEmailCode({ otpId, code }, { purpose: 'change-email', uid, email });
    setEmail(uid, email);
  }
  if (phone !== undefined) {
    if (realEmail(current)) redeemEmailCode({ otpId, code }, { purpose: 'change-phone', uid });
    if (phone === '' && type === 'admin') updateUser(uid, { phone });
    else setPhone(uid, phone);
  }
}

/** The entries that an account of this type may set itself; any other is passed over. */
function ownEntries({ type }: Account, sent: calls.ProfileUpdates['profile'] = {}) {
  const { language, orgName, centerName, acceptsWalkIns, weekHours, hoursNote } = sent;
  const entries: Partial<User['profile']> = {};

  if (language === 'mn' || language === 'en') entries.language = language;
  if (type === 'org' && orgName !== undefined) entries.orgName = readName(orgName, 100);
  if (type !== 'center') return entries;

  if (centerName !== undefined) entries.centerName = readName(centerName, 100);
  if (acceptsWalkIns !== undefined) entries.acceptsWalkIns = acceptsWalkIns;
  if (weekHours) entries.weekHours = normalizeWeekHours(weekHours);
  if (hoursNote !== undefined) entries.hoursNote = hoursNote.trim();
  if (sent.acceptedMaterials) entries.acceptedMaterials = [...new Set(sent.acceptedMaterials)];
  return entries;
}

export const profileFunctions: Handlers<typeof calls> = {
  updateUserProfile({ updates }, caller) {
    const account = caller.require();
    const { uid } = account;

    changeContact(account, updates);
    if (updates.displayName !== undefined) {
      updateUser(uid, { displayName: readName(updates.displayName, 50) });
    }
    updateProfile(uid, ownEntries(account, updates.profile));
    publishCenter(uid);
    return { ok: true };
  },

  updateAvatar({ photoURL }, caller) {
    const account = caller.require();
    const isOwnUpload =
      photoURL.startsWith(`${config.origin}/`) && photoURL.includes(`/avatars/${account.uid}/`);
    if (!isOwnUpload) refuse('invalid-argument', 'Зургийн холбоос буруу байна.');
    if (account.type !== 'admin' && avatarCooldownDaysLeft(account, now().getTime()) > 0) {
      refuse('failed-precondition', 'Зургаа 7 хоногт нэг удаа солих боломжтой.');
    }
    updateUser(account.uid, { photoURL, avatarUpdatedAt: now() });
  },

  selfDeleteAccount({ uid }, caller) {
    if (caller.require().uid !== uid) {
      refuse('permission-denied', 'Зөвхөн өөрийн бүртгэлийг устгах боломжтой.');
    }
    eraseAccount(uid);
  },
};
