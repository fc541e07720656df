import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { USER_ACCENT } from '@/design-system/theme';
import { Page } from '@/widgets/frames/page';

import { ProducerWallet } from './producer-wallet';
import { HOUSEHOLD_RULE } from './withdraw-rules';

/** The household's wallet tab. */
export function UserWalletScreen() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page title={t('Хэтэвч')} onBack={back}>
      <ProducerWallet accent={USER_ACCENT} rule={HOUSEHOLD_RULE} />
    </Page>
  );
}
