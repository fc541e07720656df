/*
 * Fills the delivery log of emailed one-time codes from a small table. Each row pairs an address
 * and a purpose with one of three shared outcomes and an age in hours, which becomes a timestamp
 * relative to now.
 */
import type { OtpDelivery } from '@/admin/console/codes/records';
import type { OtpPurpose } from '@/domain/credentials/email-code';

import { ago } from '../../engine/clock';
import { codeDeliveries } from '../../functions/credentials';
import { ACCOUNTS } from '../accounts';
import { fixedId } from '../orders/ids';

type Result = Pick<OtpDelivery, 'ok' | 'skipped'> & { error?: string };

const SENT: Result = { ok: true, skipped: false };
const BOUNCED: Result = {
  ok: false,
  skipped: false,
  error: '550 5.1.1 Recipient address rejected',
};
const SKIPPED: Result = { ok: false, skipped: true };

/**
 * The bounce at 49 hours went to a literal address; the sign-up code for `kycSubmitted` got
 * through an hour later, at 48.
 */
const DELIVERIES: [email: string, OtpPurpose, Result, hoursAgo: number][] = [
  [ACCOUNTS.household.email, 'login', SENT, 2],
  [ACCOUNTS.org.email, 'change-phone', SENT, 20],
  [ACCOUNTS.kycSubmitted.email, 'signup', SENT, 48],
  ['kyc-submited@velmora.test', 'signup', BOUNCED, 49],
  [ACCOUNTS.center.email, 'reset', SENT, 130],
  [ACCOUNTS.household.email, 'login', SKIPPED, 600],
];

export function seedCodeDeliveries(): void {
  DELIVERIES.forEach(([email, purpose, result, hours], index) => {
    // Both ids come from the row's position, so reordering rows reassigns them. The first row is
    // `delivery-1`, with an `otpId` made from `code 0`.
    codeDeliveries.set(`delivery-${index + 1}`, {
      ...result,
      otpId: fixedId(`code ${index}`),
      email,
      purpose,
      createdAtMs: ago({ hours }).getTime(),
    });
  });
}
