import { serverFunction } from '@/core/backend/server-function';

import type { DisputeReason } from './dispute-reasons';
import type { SettlementItem, SettlementScope } from './records';

interface SettlementId {
  verifId: string;
}

/** A settlement's id travels with the scope that says which collection holds it. */
export interface SettlementRef extends SettlementId {
  scope: SettlementScope;
}

export interface SettlementIntake {
  items: Pick<SettlementItem, 'materialId' | 'quantity' | 'variantLabel'>[];
  /** Storage keys, in spite of the name: one per item, in the same order. */
  evidencePhotoUrls: string[];
}

export interface WalkinCitizen {
  userUid: string;
  displayName: string;
  phone: string;
}

export interface RatingInput extends SettlementId {
  /** A `SettlementScope`, as a link gave it: the server refuses any other text. */
  scope: string;
  /** 1 to 5. */
  score: number;
  comment?: string;
}

/** A second code takes the place of the first, which nobody has scanned. */
export const generateVerificationQr = serverFunction<
  SettlementIntake & { orderId: string },
  SettlementId
>('generateVerificationQr', 'ask');
/** The same for a walk-in. */
export const generateDropoffQr = serverFunction<
  SettlementIntake & { userUid: string },
  SettlementId
>('generateDropoffQr', 'ask');
/** Fails with "not-found" when no account has that phone. */
export const initiateDropoff = serverFunction<{ userPhone: string }, WalkinCitizen>(
  'initiateDropoff',
  'ask',
);

export const lockVerification = serverFunction<{ qrToken: string }, SettlementId>(
  'lockVerification',
  'ask',
);
/** Fails with "invalid-argument" for a token that is not a walk-in's. */
export const lockDropoff = serverFunction<{ qrToken: string }, SettlementId>('lockDropoff', 'ask');

export const finalizeVerification = serverFunction<SettlementId>('finalizeVerification');
export const finalizeDropoff = serverFunction<SettlementId>('finalizeDropoff');
export const submitDispute = serverFunction<
  SettlementRef & { reason: DisputeReason; comment?: string }
>('submitDispute');

export const centerCancelCharge = serverFunction<SettlementRef & { reason: string }>(
  'centerCancelCharge',
);
/** Test mode only: settles the charge as if the provider had reported its payment. */
export const devSimulateBylCharge = serverFunction<{ chargeId: string }>('devSimulateBylCharge');

export const submitRating = serverFunction<RatingInput>('submitRating');
