import { useT } from '@/core/language/use-t';
import { ORG_ACCENT } from '@/design-system/theme';
import { Shell } from '@/widgets/frames/shell';

import { SellerWallet } from './seller-wallet';
import { ORG_RULE } from './withdraw-rules';

/** The organisation's wallet tab. */
export function OrgWalletScreen() {
  const t = useT();

  return (
    <Shell role="org" showBack title={t('Хэтэвч')} fillBody>
      <SellerWallet accent={ORG_ACCENT} rule={ORG_RULE} />
    </Shell>
  );
}
