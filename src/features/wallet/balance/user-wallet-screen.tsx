import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { USER_ACCENT } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { Page } from '@/widgets/frames/page';

import { SellerWallet } from './seller-wallet';
import { householdRule } from './withdraw-rules';

/** The household's wallet tab. */
export function UserWalletScreen() {
  const t = useT();
  const { back } = useNav();
  const { regularUserPayoutThresholdMnt } = useLandingStats().stats;

  return (
    <Page title={t('Хэтэвч')} onBack={back}>
      <SellerWallet accent={USER_ACCENT} rule={householdRule(regularUserPayoutThresholdMnt)} />
    </Page>
  );
}
