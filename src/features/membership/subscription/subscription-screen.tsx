import { combineReads } from '@/core/backend/live';
import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { Loaded, LoaderScreen } from '@/design-system';
import { useMySubscriptions } from '@/domain/membership/queries';

import { AccountPage } from '../account-page';
import { SignedIn } from '../signed-in';
import { BusinessPlan } from './business-plan';
import { HouseholdPlan } from './household-plan';
import { PaymentHistory } from './payment-history';
import { currentSubscription } from './standing';

/** The account's plan, how long it still runs, the way to renew it, and what was paid before. */
export function SubscriptionScreen() {
  const t = useT();
  const { type } = useAuth().claims;
  const { profile, ...account } = useUserProfile();
  const { subscriptions, ...plans } = useMySubscriptions();
  const { loading, error, retry } = combineReads(account, plans);
  const current = currentSubscription(subscriptions, profile?.currentSubscriptionId);

  return (
    <AccountPage title={t('Багц')}>
      <SignedIn>
        <Loaded
          loading={loading}
          error={error}
          onRetry={retry}
          placeholder={<LoaderScreen role={type} />}
        >
          {type === 'regular' ? (
            <HouseholdPlan current={current} />
          ) : (
            <BusinessPlan current={current} lapsed={profile?.status === 'suspended'} />
          )}
          <PaymentHistory subscriptions={subscriptions} />
        </Loaded>
      </SignedIn>
    </AccountPage>
  );
}
