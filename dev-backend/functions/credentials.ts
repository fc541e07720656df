/*
 * Issues one-time codes by e-mail and redeems them, for sign-up, sign-in, password reset and
 * changes of e-mail or phone. A request first becomes a claim, which ties the code to a purpose,
 * an address and, for some purposes, an account. The claim is stored with a signed digest of the
 * code, while the code itself goes out by mail. redeemEmailCode compares that claim with what its
 * caller expects and deletes the code on success, so a code works once.
 */
import type { OtpDelivery } from '@/admin/console/codes/records';
import { isValidEmail } from '@/core/format/email';
import type * as calls from '@/domain/credentials/calls';
import { CODE_LENGTH, type OtpPurpose } from '@/domain/credentials/email-code';
import { checkPassword } from '@/domain/credentials/password-rules';

import { fromNow, now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import type { Caller, Handlers } from '../engine/handlers';
import { changePassword, findIdentity, identities } from '../engine/identities';
import { newDigits } from '../engine/ids';
import { sendMail } from '../engine/mail';
import { refuse } from '../engine/refusal';
import { sign } from '../engine/signing';

const CODE_LIFETIME = { minutes: 10 };
const MAX_WRONG_GUESSES = 5;

/** What a code is issued for: a purpose and an e-mail address. */
type Claim = { purpose: OtpPurpose; email: string; uid?: string };

const emailCodes = collection<Claim & { digest: string; expiresAt: Date; wrongGuesses: number }>(
  '_emailCodes',
);

/** What became of each request. It outlives the code, and holds nothing of it. */
export const codeDeliveries = collection<Stored<OtpDelivery, 'id'>>('_codeDeliveries');

/** The address in lower case; refuses an invalid one. */
export function readAddress(text = ''): string {
  const email = text.trim().toLowerCase();
  if (!isValidEmail(email)) refuse('invalid-argument', 'И-мэйл хаяг буруу байна.');
  return email;
}

/**
 * Refuses an address that already has an identity, so a change of e-mail to the caller's own
 * present address fails too.
 */
function freeAddress(text: string | undefined): string {
  const email = readAddress(text);
  if (findIdentity(email)) refuse('already-exists', 'Энэ и-мэйл хаяг бүртгэлтэй байна.');
  return email;
}

const identityOf = (email: string) =>
  findIdentity(email) ?? refuse('not-found', 'Энэ и-мэйл хаяг бүртгэлгүй байна.');

function claimFor(purpose: OtpPurpose, email: string | undefined, caller: Caller): Claim {
  switch (purpose) {
    // Sign-up and reset carry no uid, since the caller need not be signed in. Redemption must then
    // expect no uid either.
    case 'signup':
      return { purpose, email: freeAddress(email) };
    case 'reset':
      return { purpose, email: identityOf(readAddress(email)).email };
    case 'change-email':
      return { purpose, uid: caller.require().uid, email: freeAddress(email) };
    // The e-mail passed in is ignored: the code goes to the address on the caller's own identity.
    case 'login':
    case 'change-phone': {
      const { uid } = caller.require();
      return { purpose, uid, email: identities.require(uid).email };
    }
    default:
      return refuse('invalid-argument', 'Кодын зориулалт буруу байна.');
  }
}

/** Uses a code up; refuses one that is wrong, old, or sent for another purpose, address or account. */
export function redeemEmailCode(
  { otpId, code }: { otpId?: string; code?: string },
  expected: { purpose: OtpPurpose; email?: string; uid?: string },
): void {
  const sent = emailCodes.get(otpId);
  // One message covers an unknown code and each kind of mismatch, and none of them counts as a
  // guess. A uid present on one side and missing on the other is a mismatch, while the address is
  // compared only when the caller expects one.
  if (
    !sent ||
    sent.purpose !== expected.purpose ||
    sent.uid !== expected.uid ||
    (expected.email !== undefined && sent.email !== readAddress(expected.email))
  ) {
    refuse('not-found', 'Код олдсонгүй. Дахин код авна уу.');
  }
  // The bound itself counts as expired: a code issued at 12:00:00 is refused from 12:10:00 on.
  if (sent.expiresAt <= now()) refuse('failed-precondition', 'Кодын хугацаа дууссан байна.');
  if (sent.wrongGuesses >= MAX_WRONG_GUESSES) {
    refuse('resource-exhausted', 'Хэт олон удаа буруу оруулсан. Дахин код авна уу.');
  }
  // The fifth wrong code raises the count from 4 to 5, and the check above then refuses further
  // attempts, right or wrong.
  if (sent.digest !== sign(code ?? '')) {
    refuse('invalid-argument', 'Код буруу байна.', () =>
      emailCodes.update(sent.id, { wrongGuesses: sent.wrongGuesses + 1 }),
    );
  }
  emailCodes.delete(sent.id);
}

/** Refuses a password that breaks a rule, with that rule's message. */
export function requireSoundPassword(password: string): void {
  const { error } = checkPassword(password);
  if (error) refuse('invalid-argument', error);
}

export const credentialFunctions: Handlers<typeof calls> = {
  requestEmailOtp({ purpose, email }, caller) {
    const claim = claimFor(purpose, email, caller);
    const code = newDigits(CODE_LENGTH);
    const { id } = emailCodes.add({
      ...claim,
      digest: sign(code),
      expiresAt: fromNow(CODE_LIFETIME),
      wrongGuesses: 0,
    });
    sendMail({ to: claim.email, subject: 'Баталгаажуулах код', text: `Таны код: ${code}`, code });
    codeDeliveries.add({
      otpId: id,
      email: claim.email,
      purpose,
      ok: true,
      skipped: false,
      createdAtMs: now().getTime(),
    });
    return { otpId: id };
  },

  verifyEmailOtp(answer, caller) {
    redeemEmailCode(answer, { purpose: 'login', uid: caller.require().uid });
  },

  checkEmailRegistered: ({ email }) => ({ registered: Boolean(findIdentity(readAddress(email))) }),

  resetPasswordWithOtp({ email, newPassword, ...answer }) {
    // The password is checked first, so that an unsound one does not use up the code.
    requireSoundPassword(newPassword);
    redeemEmailCode(answer, { purpose: 'reset', email: readAddress(email) });
    changePassword(identityOf(email).id, newPassword);
  },
};
