import { isAnswered, readPhase, unlessDenied, useLiveDoc, useLiveQuery } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { useAuth, useUid, useUserProfile } from '@/core/identity/use-auth';
import { useLandingStats } from '@/domain/platform/queries';

import { isPlanActive } from './active-plan';
import { agreementRole, agreementText, meetsTermsVersion, type AgreementRole } from './agreement';
import {
  contractRecord,
  contractTemplateRecord,
  kycDocRecord,
  subscriptionRecord,
} from './records';

/** Whether the signed-in account, of whatever type, has a plan that counts now. */
export function useRegularSubscription(asked = true) {
  const { profile, ...profileRead } = useUserProfile();
  const { data: sub, ...subRead } = useLiveDoc(subscriptionRecord, [
    'subscriptions',
    asked ? profile?.currentSubscriptionId : undefined,
  ]);
  const { stats, ...statsRead } = useLandingStats();
  const graceUnknown = sub !== null && !isAnswered(statsRead);
  // A plan becomes the current one by being paid, so a cached unpaid copy is out of date.
  const outdated = sub?.status === 'pending_payment' && !subRead.confirmed;
  const unread = !isAnswered({ ...subRead, error: unlessDenied(subRead.error) });

  return {
    active: isPlanActive(sub, stats.subscriptionGraceDays),
    /** Also after a failed read, which is not the same as having no plan. */
    loading: !isAnswered(profileRead) || unread || outdated || graceUnknown,
  };
}

/** An account's purchases, grants and renewals, newest first. */
export const subscriptionsOf = (uid: string | undefined, limit?: number): QuerySpec => ({
  from: ['subscriptions'],
  where: [['userUid', '==', uid]],
  orderBy: ['createdAt', 'desc'],
  limit,
});

export function useMySubscriptions(limit?: number) {
  const { rows: subscriptions, ...status } = useLiveQuery(
    subscriptionRecord,
    subscriptionsOf(useUid(), limit),
  );
  return { subscriptions, ...status };
}

/** Whether the platform asks for a plan up front and a business is known to have none in force. */
export function usePlanMissing(business = true): boolean {
  const { stats } = useLandingStats();
  const plan = useRegularSubscription(business);
  return business && stats.bizPlanRequiredUpfront && !plan.loading && !plan.active;
}

/** Whether the account has signed the cooperation agreement. It is `loading` until that is known. */
export function useMyContractStatus() {
  const { profile, ...read } = useUserProfile();
  return {
    signed: meetsTermsVersion(profile?.contractSignedVersion),
    loading: !isAnswered(read),
  };
}

/** The role whose agreement the account is known not to have signed; null while that is unknown. */
export function useUnsignedAgreement(): AgreementRole | null {
  const { claims } = useAuth();
  const { signed, loading } = useMyContractStatus();
  return loading || signed ? null : agreementRole(claims.type);
}

/**
 * The agreement to sign. It is `loading` until the server has confirmed it, since staff may have replaced
 * what the phone remembers. A refused read leaves the built-in one.
 */
export function useAgreementText(role: AgreementRole) {
  const { rows, ...read } = useLiveQuery(contractTemplateRecord, {
    from: ['contractTemplates'],
    where: [['audience', '==', role]],
  });
  const { title, body } = agreementText(role, rows);
  return { title, body, loading: !read.confirmed && readPhase(read) !== 'refused' };
}

/** Where the signature drawing of a signing is stored; none until that is known. */
export function useSignatureKey(contractId: string | undefined): string | undefined {
  return useLiveDoc(contractRecord, ['contracts', contractId]).data?.signatureUrl;
}

/** Every document image that the account has uploaded. A failed read keeps what it had. */
export function useMyKycDocs() {
  const { rows: docs, ...status } = useLiveQuery(
    kycDocRecord,
    { from: ['kycDocs'], where: [['userUid', '==', useUid()]] },
    { keepOnError: true },
  );
  return { docs, ...status };
}
